/*
 * Stops the clock at noon (+08:00) to test where the wording changes: 3599 seconds are 59 minutes,
 * 3600 an hour.
 */
import { formatCommentTime } from './comment-texts';

test.each([
  ['2027-01-02 11:59:31', '刚刚'],
  ['2027-01-02 11:00:01', '59 分钟前'],
  ['2027-01-02 11:00:00', '1 小时前'],
  ['2026-12-04 12:00:00', '29 天前'],
  ['2026-12-03 12:00:00', '2026-12-03'],
  ['昨天', '昨天'],
])('%s was %s', (written, text) => {
  jest.useFakeTimers({ now: new Date('2027-01-02T12:00:00+08:00') });
  expect(formatCommentTime(written)).toBe(text);
});
