/*
 * Checks that a date is shortened while other texts, even an empty one, pass unchanged.
 */
import { formatTime } from './format-time';

test('a text that is no date stays as it is', () => {
  expect(['2024-02-27 12:00:00', '昨天', ''].map(formatTime)).toEqual(['2024-02-27', '昨天', '']);
});
