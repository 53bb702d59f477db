import { ComingScreen } from '@/features/app-shell/coming-screen';

export function RegionPickerPage() {
  return <ComingScreen title="选择地区" />;
}
