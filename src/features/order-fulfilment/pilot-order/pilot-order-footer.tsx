/*
 * Turns the order's status and the handlers given into the buttons of the bottom bar; a status
 * that has no buttons yields an empty list.
 */
import type { OrderUiStatus } from '@/features/order-fulfilment/order-status';
import { FooterBar } from '@/ui/order-page/footer-bar';
import { getPilotFooterButtons, type PilotFooterHandlers } from './pilot-footer-buttons';

interface PilotOrderFooterProps extends PilotFooterHandlers {
  uiStatus: OrderUiStatus;
  bottomInset: number;
}

export function PilotOrderFooter({ uiStatus, bottomInset, ...handlers }: PilotOrderFooterProps) {
  return (
    <FooterBar actions={getPilotFooterButtons(uiStatus, handlers)} bottomInset={bottomInset} />
  );
}
