import { ComingScreen } from '@/ui/coming-screen';

export function PendingOrderDetailPage() {
  return <ComingScreen title="订单详情" />;
}
