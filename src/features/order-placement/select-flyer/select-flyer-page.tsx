import { ComingScreen } from '@/features/app-shell/coming-screen';

export function SelectFlyerPage() {
  return <ComingScreen title="选择飞手" />;
}
