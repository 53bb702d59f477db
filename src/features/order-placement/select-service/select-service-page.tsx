import { ComingScreen } from '@/features/app-shell/coming-screen';

export function SelectServicePage() {
  return <ComingScreen title="选择服务" />;
}
