import { NoticeBar } from './notice-bar';
import type { AnnouncementItem } from './use-announcements';

export function AnnouncementNotice({ items }: { items: AnnouncementItem[] }) {
  return <NoticeBar message={items[0].tagName} onPress={() => {}} />;
}
