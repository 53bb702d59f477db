/*
 * Shows the shared coming screen, titled 创建订单.
 */
import { ComingScreen } from '@/features/app-shell/coming-screen';

export function CreateOrderPage() {
  return <ComingScreen title="创建订单" />;
}
