/*
 * Checks how raw posts turn into what cards show, and how places decide columns and cover heights.
 */
import { splitFeedColumns, toFeedItem } from './feed-item';

test.each([
  [{ price: 12_345 }, { price: '123元' }],
  [{ price: 3200, priceUnit: '/斤' }, { price: '32/斤' }],
  [{ price: 99 }, { price: undefined }],
  [
    { likeCount: 9999, viewCount: 123_456 },
    { likes: '9999', views: '12.3万' },
  ],
  [
    { mediaType: 2, coverUrl: 'a/b.png' },
    { hasVideo: true, coverUrl: /^http.+[^/]\/a\/b\.png$/ },
  ],
  [{}, { hasVideo: false, coverUrl: '', author: '', likes: '0', isLiked: false }],
])('%j shows as %j', (post, shown) => {
  // The address is checked apart because it may be given as a pattern, which `toMatchObject`
  // wouldn't apply to a string.
  const { coverUrl, ...rest } = shown as { coverUrl?: string | RegExp };
  const item = toFeedItem(post, 0);
  expect(item).toMatchObject(rest);
  if (coverUrl !== undefined) expect(item.coverUrl).toMatch(coverUrl);
});

test('the place of a post alone decides its column and how high its cover is', () => {
  // Nine places go once round the eight shares: place 8 takes 8 % 8 = 0, so 1.06 comes again at
  // the end of the even column.
  const aspects = Array.from({ length: 9 }, (_, place) => toFeedItem({}, place).imageAspect);
  expect(splitFeedColumns(aspects)).toEqual([
    [1.06, 0.94, 0.88, 0.82, 1.06],
    [0.78, 0.72, 1.12, 1],
  ]);
});
