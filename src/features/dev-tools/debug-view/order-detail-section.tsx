/*
 * Shows the input for an order id with a button that opens that order. It holds no state: the
 * text, its setter and the open action come from the page, which shares the action with the
 * shortcut rows.
 */
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoInput } from '@/features/dev-tools/demo-input';
import { DemoText } from '@/features/dev-tools/demo-text';
import type { useOrderDetail } from './use-order-detail';

/**
 * Taken from the hook's return type, so the page can spread the hook's result straight into this
 * section.
 */
type OrderDetailSectionProps = ReturnType<typeof useOrderDetail>;

export function OrderDetailSection({ typedId, setTypedId, open }: OrderDetailSectionProps) {
  return (
    <DemoCard title="订单详情调试">
      <DemoInput
        autoCapitalize="none"
        autoCorrect={false}
        label="orderId"
        onChangeText={setTypedId}
        placeholder="输入订单 ID"
        value={typedId}
      />
      <DemoText text="填写 orderId 后，点击下方「订单详情」或使用按钮直接进入。" />
      <DemoButtons buttons={[{ title: '打开订单详情', onPress: open, main: true }]} />
    </DemoCard>
  );
}
