import { ComingTab } from '@/ui/coming-tab';

export function UserProfilePage() {
  return <ComingTab tab="profile" />;
}
