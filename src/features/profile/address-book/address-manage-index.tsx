import { ComingScreen } from '@/features/app-shell/coming-screen';

export function AddressManageIndex() {
  return <ComingScreen title="地址管理" />;
}
