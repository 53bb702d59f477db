import { request } from '@/core/http';

interface Announcement {
  tagId: string;
  /** The headline; it may be empty, as may the content. */
  tagName: string;
  content: string;
}

/** In the order in which they are shown. */
export function fetchAnnouncementList(data: object = {}): Promise<{ list?: Announcement[] }> {
  return request('/api/v1/announcement/list', { method: 'POST', data, showLoading: false });
}
