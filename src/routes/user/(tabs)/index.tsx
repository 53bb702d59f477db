/*
 * Shows the home tab by the role tree's own `ComingTab`.
 */
import { ComingTab } from '@/features/app-shell/role-tree/coming-tab';

export default function HomeTab() {
  return <ComingTab tab="home" />;
}
