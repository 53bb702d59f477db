import { ComingScreen } from '@/ui/coming-screen';

export function PilotOrderDetailPage() {
  return <ComingScreen title="订单详情" />;
}
