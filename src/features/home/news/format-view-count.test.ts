/*
 * Pins the rounding: exactly 10,000 gives 1万, while 10,400 keeps its decimal as 1.0万.
 */
import { formatViewCount } from './format-view-count';

test('counts from ten thousand on are short, and a tie goes up', () => {
  const counts = [0, 9999, 10_000, 10_400, 11_500, 12_345, 12_500, 99_999, 1_230_000];
  expect(counts.map(formatViewCount)).toEqual([
    '0',
    '9999',
    '1万',
    '1.0万',
    '1.2万',
    '1.2万',
    '1.3万',
    '10.0万',
    '123万',
  ]);
});
