import { ComingScreen } from '@/ui/coming-screen';

export function SettingsPage() {
  return <ComingScreen title="设置" />;
}
