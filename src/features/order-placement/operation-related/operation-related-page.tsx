import { ComingScreen } from '@/features/app-shell/coming-screen';

export function OperationRelatedPage() {
  return <ComingScreen title="作业相关" />;
}
