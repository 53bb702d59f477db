import { ComingTab } from '@/features/app-shell/role-tree/coming-tab';

export default function CircleTab() {
  return <ComingTab tab="circle" />;
}
