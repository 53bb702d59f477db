/*
 * Renders the shared `ComingTab` as the whole content of the mall tab.
 */
import { ComingTab } from '@/ui/page-frame/coming-tab';

export default function MallTab() {
  return <ComingTab tab="mall" />;
}
