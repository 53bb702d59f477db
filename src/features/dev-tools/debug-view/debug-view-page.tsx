/*
 * Puts the debug tools together on one screen and owns the two pieces of state they share. The
 * typed order id serves both the order section and the shortcut rows. The Alipay diagnosis is
 * filled by the pay centre form and shown by the diagnosis card.
 */
import { DemoScreen } from '@/features/dev-tools/demo-screen';
import { AccountButtons } from './account-buttons';
import { AlipayDiagnosis } from './alipay-diagnosis';
import { OrderDetailSection } from './order-detail-section';
import { PayCenterForm } from './pay-center-form';
import { PaymentTests } from './payment-tests';
import { ShortcutRows } from './shortcut-rows';
import { UploadTest } from './upload-test';
import { useAlipayDiagnosis } from './use-alipay-diagnosis';
import { useOrderDetail } from './use-order-detail';

export function DebugViewPage() {
  // Both hooks are called here and not in the sections, because separate calls would give each
  // section a state of its own.
  const order = useOrderDetail();
  const diagnosis = useAlipayDiagnosis();
  return (
    <DemoScreen foot={<AccountButtons />} title="Debug">
      <OrderDetailSection {...order} />
      <ShortcutRows openOrderDetail={order.open} />
      <PaymentTests />
      <PayCenterForm diagnosis={diagnosis} />
      <AlipayDiagnosis {...diagnosis} />
      <UploadTest />
    </DemoScreen>
  );
}
