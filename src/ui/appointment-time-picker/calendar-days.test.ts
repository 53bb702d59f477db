/*
 * Checks the month grids, the steps between months and the texts of days, mostly at the edges
 * where calendars go astray.
 */
import { addMonths, getWeeks, nameDay, toDay } from './calendar-days';

// The numbers are the gaps before the first day, counted from Monday, and the month's length.
// August 2027 has 6 gaps and 31 days, so its last day has index 36, in the sixth week.
test.each([
  ['begins on a Monday and fills four weeks', '2027-02', 0, 28],
  ['begins on a Sunday and touches six weeks', '2027-08', 6, 31],
  ['of a leap year', '2028-02', 1, 29],
  ['of a century without a leap day', '2100-02', 0, 28],
  ['that ends the year', '2027-12', 2, 31],
])('a month that %s', (_name, month, gapsBefore, length) => {
  const weeks = getWeeks(month);
  expect(weeks.map((week) => week.length)).toEqual([7, 7, 7, 7, 7, 7]);
  const places = weeks.flat();
  const days = places.filter(Boolean);
  expect(places.indexOf(`${month}-01`)).toBe(gapsBefore);
  expect(places.indexOf(`${month}-${length}`)).toBe(gapsBefore + length - 1);
  expect(days).toHaveLength(length);
});

test('months go on over the end of the year, both ways', () => {
  expect([addMonths('2027-12', 1), addMonths('2027-01', -1)]).toEqual(['2028-01', '2026-12']);
});

test('a day is that of the device from its first to its last minute', () => {
  // Read as Greenwich time, one of the two would fall on another day wherever the clock differs
  // from it.
  const moments = [new Date(2027, 2, 9, 0, 0), new Date(2027, 2, 9, 23, 59)];
  expect(moments.map(toDay)).toEqual(['2027-03-09', '2027-03-09']);
  expect(nameDay('2027-03-09')).toBe('2027年3月9日 星期二');
});
