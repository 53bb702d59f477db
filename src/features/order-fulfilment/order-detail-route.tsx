import { ComingScreen } from '@/features/app-shell/coming-screen';

export function OrderDetailRoute() {
  return <ComingScreen title="订单详情" />;
}
