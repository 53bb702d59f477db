/*
 * Shows the mall tab by the role tree's own `ComingTab`.
 */
import { ComingTab } from '@/features/app-shell/role-tree/coming-tab';

export default function MallTab() {
  return <ComingTab tab="mall" />;
}
