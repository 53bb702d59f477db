import { ComingTab } from '@/ui/coming-tab';

export function PilotProfilePage() {
  return <ComingTab tab="profile" />;
}
