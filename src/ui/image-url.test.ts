import { IMAGE_BASE_URL } from '@/core/http';
import { resolveImageUrl, resolveImageUrls } from './image-url';
import { formatDistance, formatPrice } from './price-and-distance';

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
  expect(resolveImageUrls(['a', '', null, {}, { uri: 'b' }], 'https://c')).toEqual([
    'https://c/a',
    'https://c/b',
  ]);
  expect(resolveImageUrls('a')).toEqual([]);
});

test('prices are yuan with two decimals, distances metres below a kilometre', () => {
  expect([1999, 0, 5, 100000, -150].map(formatPrice)).toEqual([
    '19.99',
    '0.00',
    '0.05',
    '1000.00',
    '-1.50',
  ]);
  expect([0, 0.35, 0.9996, 1, 1.25, 12.345].map(formatDistance)).toEqual([
    '0m',
    '350m',
    '1000m',
    '1.0km',
    '1.3km',
    '12.3km',
  ]);
});
