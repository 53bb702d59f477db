import { ComingTab } from '@/ui/coming-tab';

export default function MallTab() {
  return <ComingTab tab="mall" />;
}
