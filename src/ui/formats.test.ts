/*
 * Pins down the formatters where units change, where rounding sets in and where the input is
 * missing or unreadable. Only the ages depend on the current time, so only their test fakes the
 * clock.
 */
import {
  formatAmountPlainYuan,
  formatAmountYuan,
  formatCount,
  formatDistance,
  formatPrice,
  formatTime,
  formatTimeAgo,
} from './formats';

test('prices are yuan with two decimals, distances metres below a kilometre', () => {
  expect([1999, 0, 5, 100000, -150].map(formatPrice)).toEqual([
    '19.99',
    '0.00',
    '0.05',
    '1000.00',
    '-1.50',
  ]);
  // The unit is chosen before rounding, which is why 0.9996 reads 1000m and not 1.0km.
  expect([0, 0.35, 0.9996, 1, 1.25, 12.345].map(formatDistance)).toEqual([
    '0m',
    '350m',
    '1000m',
    '1.0km',
    '1.3km',
    '12.3km',
  ]);
});

test('counts from ten thousand on are in that unit', () => {
  // 11,500 gives 1.1w because 1.15 is stored as a little less, while 1.25 is stored exactly and
  // rounds up.
  expect([0, 9999, 10_000, 11_500, 12_500, 99_999].map(formatCount)).toEqual([
    ...['0', '9999', '1.0w', '1.1w', '1.3w', '10.0w'],
  ]);
});

test('times are local, from seconds or milliseconds', () => {
  // Months count from 0, so 4 is May.
  const time = new Date(2024, 4, 1, 9, 5, 59).getTime();
  expect([time, time / 1000].map(formatTime)).toEqual(['2024-05-01 09:05', '2024-05-01 09:05']);
  // Where the two ranges meet: 2001, and a time in the year 33658.
  expect(formatTime(1_000_000_000_000)).toMatch(/^2001-09-/);
  expect(formatTime(999_999_999_999)).toMatch(/^33658-/);
});

test.each([
  ['2024-03-05 13:00:00', '刚刚'],
  ['2024-03-05 11:59:01', '刚刚'],
  ['2024-03-05 11:00:01', '59分钟前'],
  ['2024-03-05 11:00:00', '1小时前'],
  ['2024-03-04 12:01:00', '23小时前'],
  ['2024-02-27 12:01:00', '6天前'],
  ['2024-02-27 12:00:00', '2024-02-27'],
  ['昨天', ''],
  ['2024-02-01T12:00:00', ''],
  ['', ''],
])('%j reads %j at noon in China', (text, shown) => {
  // The zone is written out, so the result does not depend on where the test runs. A time ahead of
  // this one gives a negative age and reads as just now; exactly seven days give the date.
  jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00+08:00') });
  expect(formatTimeAgo(text)).toBe(shown);
  jest.useRealTimers();
});

test('amounts of fen', () => {
  expect([0, 50, 500, 550, undefined].map(formatAmountYuan)).toEqual([
    '¥0.00',
    '¥0.50',
    '¥5.00',
    '¥5.50',
    '-',
  ]);
  // Whole yuan lose their decimals, and 550 fen keep both.
  expect([0, 500, 550, 999, undefined].map(formatAmountPlainYuan)).toEqual([
    '0元',
    '5元',
    '5.50元',
    '9.99元',
    '-',
  ]);
});
