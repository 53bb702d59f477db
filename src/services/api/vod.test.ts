/*
 * Checks that normalizeVideoListPage finds rows, ids, titles and totals under the server's varying
 * names.
 */
import { normalizeVideoListPage } from './vod';

const titles = (answer: unknown) =>
  normalizeVideoListPage(answer).list.map(({ id, vid, title }) => [id, vid, title]);

test('reads videos under any of the names that the server gives them', () => {
  // The numeric id 7 is passed over for video_id. Rows without a video are dropped.
  const rows = [
    { id: '7', vid: 'v1', title: '收工' },
    { id: 7, video_id: 'v2', video_name: '早稻' },
    { id: '8', title: '还没有视频' },
    null,
  ];
  const read = [
    ['7', 'v1', '收工'],
    ['v2', 'v2', '早稻'],
  ];
  expect(titles({ list: null, records: rows })).toEqual(read);
  // An object under list still hides records.
  expect(titles({ list: {}, records: rows })).toEqual([]);
  expect(titles('<html>')).toEqual([]);
  expect(titles({ data: [{ volcVid: 'v3' }] })).toEqual([['v3', 'v3', '视频 v3']]);
  // The text '12' is no total, so count is used, then the number of kept rows.
  expect(normalizeVideoListPage({ list: rows, total: '12', count: 5 }).total).toBe(5);
  expect(normalizeVideoListPage({ list: rows, total: '12' }).total).toBe(2);
});
