import { ComingTab } from '@/ui/coming-tab';

export default function HomeTab() {
  return <ComingTab tab="home" />;
}
