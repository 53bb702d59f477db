/*
 * Shows the shared placeholder screen under the title 我的订单, without any order data.
 */
import { ComingScreen } from '@/ui/coming-screen';

export function MyOrdersRoute() {
  return <ComingScreen title="我的订单" />;
}
