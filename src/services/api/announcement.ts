import { request } from '@/core/http';
import { listOf, recordOf, toText } from './fields';

const toAnnouncementList = recordOf({
  /** In the order in which they are shown. */
  list: listOf(
    recordOf({
      tagId: toText,
      /** The headline; it may be empty, as may the content. */
      tagName: toText,
      content: toText,
    }),
  ),
});

export async function fetchAnnouncementList(data: object = {}) {
  const answer = await request('/api/v1/announcement/list', {
    method: 'POST',
    data,
    showLoading: false,
  });
  return toAnnouncementList(answer);
}
