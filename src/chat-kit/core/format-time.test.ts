/*
 * Holds the three kinds of time text against one frozen moment, half past midnight, so that a time
 * 31 minutes back already belongs to yesterday.
 */
import { formatTime, isSameDay } from './format-time';

// A Thursday.
const NOW = new Date(2026, 0, 15, 0, 30).getTime();
/**
 * Months count from 0: `at(2025, 11, 31, 9, 7)` is 31 December.
 */
const at = (...parts: [number, number, number, number?, number?]) => new Date(...parts).getTime();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

test.each([
  [at(2026, 0, 15, 0, 5), '00:05', '今天', '00:05'],
  [at(2026, 0, 14, 23, 59), '昨天', '昨天', '23:59'],
  [at(2026, 0, 13, 14, 5), '星期二', '星期二', '14:05'],
  [at(2026, 0, 9, 0, 0), '星期五', '星期五', '00:00'],
  [at(2026, 0, 8, 23, 59), '1月8日', '1月8日', '23:59'],
  [at(2025, 11, 31, 9, 7), '2025年12月31日', '2025年12月31日', '09:07'],
  // The clock of the phone is behind.
  [at(2026, 0, 16, 0, 1), '1月16日', '1月16日', '00:01'],
  [Number.NaN, '', '', ''],
])('%d reads %s in the list, %s between days and %s at a message', (time, row, day, message) => {
  // The 8th at 23:59 lies under seven full days back, but seven calendar days, so it gets its date
  // and not a weekday.
  expect(formatTime(time, 'CONV', 24)).toBe(row);
  expect(formatTime(time, 'TIMELINE')).toBe(day);
  expect(formatTime(time, 'MSG', 24)).toBe(message);
});

test('days part at midnight', () => {
  expect(isSameDay(at(2026, 0, 14, 0, 0), at(2026, 0, 14, 23, 59))).toBe(true);
  expect(isSameDay(at(2026, 0, 14, 23, 59), at(2026, 0, 15, 0, 0))).toBe(false);
});
