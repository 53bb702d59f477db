/*
 * Pins down how single values and lists turn into picture addresses, comparing each result with
 * the exact expected text.
 */
import { IMAGE_BASE_URL } from '@/core/http';
import { resolveImageUrl, resolveImageUrls } from './image-url';

test.each([
  ['uploads/a.png', undefined, `${IMAGE_BASE_URL}/uploads/a.png`],
  ['  /uploads/a.png ', undefined, `${IMAGE_BASE_URL}/uploads/a.png`],
  ['//a.png', 'https://cdn.test/', 'https://cdn.test//a.png'],
  [' https://other.test/a.png ', 'https://cdn.test', 'https://other.test/a.png'],
  ['HTTPS://other.test/a.png', 'https://cdn.test', 'https://cdn.test/HTTPS://other.test/a.png'],
  ['file:///a.png', 'https://cdn.test', 'https://cdn.test/file:///a.png'],
  [{ url: 'a.png', uri: 'b.png' }, '  ', `${IMAGE_BASE_URL}/a.png`],
  [{ url: null, uri: 'b.png' }, 3, `${IMAGE_BASE_URL}/b.png`],
  [{ url: '', uri: 'b.png' }, undefined, ''],
  [{ url: 5 }, undefined, ''],
  [null, undefined, ''],
  [7, undefined, ''],
])('the address of %j with the base %j is %j', (value, base, address) => {
  expect(resolveImageUrl(value, base)).toBe(address);
});

test('a list gives only what can be shown, and anything else nothing', () => {
  // Three of the five entries resolve to empty text and are dropped.
  expect(resolveImageUrls(['a', '', null, {}, { uri: 'b' }], 'https://c')).toEqual([
    'https://c/a',
    'https://c/b',
  ]);
  expect(resolveImageUrls('a')).toEqual([]);
});
