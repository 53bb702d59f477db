/*
 * Renders the role tree's `ComingTab` as the whole content of the message tab.
 */
import { ComingTab } from '@/features/app-shell/role-tree/coming-tab';

export default function MessageTab() {
  return <ComingTab tab="message" />;
}
