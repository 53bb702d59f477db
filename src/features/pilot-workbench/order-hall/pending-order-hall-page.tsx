import { ComingScreen } from '@/ui/coming-screen';

export function PendingOrderHallPage() {
  return <ComingScreen title="新任务" />;
}
