import type { OrderUiStatus } from '@/features/order-fulfilment/order-status';
import type { FooterAction } from '@/ui/order-page/footer-bar';

export interface PilotFooterHandlers {
  onStartWork?: () => void;
  onEndWork?: () => void;
  onSubmitStage?: () => void;
}

type PilotButton = Omit<FooterAction, 'onPress'> & { handler: keyof PilotFooterHandlers };

const BUTTONS: Partial<Record<OrderUiStatus, PilotButton[]>> = {
  accepted: [{ label: '开始作业', variant: 'solid', handler: 'onStartWork' }],
  working: [
    { label: '提交账单', variant: 'outline', handler: 'onSubmitStage' },
    { label: '结束作业', variant: 'solid', handler: 'onEndWork' },
  ],
};

/** What the pilot can do with an order, from left to right. A button without its handler is left out. */
export function getPilotFooterButtons(
  uiStatus: OrderUiStatus,
  handlers: PilotFooterHandlers,
): FooterAction[] {
  return (BUTTONS[uiStatus] ?? []).flatMap(({ handler, ...button }) => {
    const onPress = handlers[handler];
    return onPress ? { ...button, onPress } : [];
  });
}
