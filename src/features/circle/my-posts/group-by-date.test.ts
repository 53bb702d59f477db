/*
 * Checks the day labels at their edges and the order of the groups, with the clock held at noon in
 * UTC+8. The sample times name no zone, and the labels expected here hold only if they are read as
 * UTC+8 as well.
 */
import { formatDateLabel, groupByDate } from './group-by-date';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T12:00:00+08:00') }));
afterEach(() => jest.useRealTimers());

// One second decides at each edge: 12:00:01 on the day before is still short of 24 hours and gives
// 今天, while 12:00:00 is exactly one span and gives 昨天. A time one minute ahead gives −1 and falls
// to 更早.
test.each([
  ['2024-03-05 11:59:00', '今天'],
  ['2024-03-04 12:00:01', '今天'],
  ['2024-03-04 12:00:00', '昨天'],
  ['2024-03-03 12:00:01', '昨天'],
  ['2024-03-03 12:00:00', '更早'],
  ['2024-03-05 12:01:00', '更早'],
  ['', '更早'],
])('%j is %s', (time, label) => {
  expect(formatDateLabel(time)).toBe(label);
});

// The cut to 13 characters makes the items differ from the posts, which proves that dating uses
// the post and the group holds the converted item. 09 stays before 08 because it came first.
test('the days follow each other whatever the order of the posts, which keep theirs', () => {
  const times = [
    '2024-03-04 09:00:00',
    '2024-03-05 09:00:00',
    '2023-01-01 00:00:00',
    '2024-03-05 08:00:00',
  ];
  const groups = groupByDate(
    times,
    (time) => time,
    (time) => time.slice(0, 13),
  );
  expect(groups).toEqual([
    { date: '今天', items: ['2024-03-05 09', '2024-03-05 08'] },
    { date: '昨天', items: ['2024-03-04 09'] },
    { date: '更早', items: ['2023-01-01 00'] },
  ]);
});
