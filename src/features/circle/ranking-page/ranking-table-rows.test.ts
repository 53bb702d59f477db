/*
 * Checks how two rankings become one table and how names are masked. The helpers build entries
 * with falling amounts, so that the expected order can be read from the names alone.
 */
import type { DroneOrderRank, RankEntry } from '@/services/api/rank';
import { maskNickname, toTableRows } from './ranking-table-rows';

const entry = (nickname: string, completedOrderAmount: number, rank = 0): RankEntry => ({
  ...{ userId: '', cityName: '', avatarUrl: '', completedOrderCount: 0 },
  ...{ rank, nickname, completedOrderAmount },
});
const ranking = (...list: RankEntry[]): DroneOrderRank => ({ list });
/**
 * Amounts fall by 1000 fen a step: from 9000, the fifth has 5000.
 */
const many = (name: string, from: number, count: number) =>
  Array.from({ length: count }, (_, index) => entry(`${name}${index}`, from - index * 1000));

test('the ten best of both rankings stand in one table, of equal ones the users first', () => {
  const user = ranking(...many('农', 9000, 6));
  const pilot = ranking(...many('飞', 9000, 8));
  const rows = toTableRows({ user, pilot }, 'user');
  expect(rows.map(({ nickname }) => nickname).join(' ')).toBe(
    '农0 飞0 农1 飞1 农2 飞2 农3 飞3 农4 飞4',
  );
  // The tenth is the fifth pilot with 5000 fen, which are 50 yuan.
  expect(rows.at(-1)).toMatchObject({ rank: 10, userType: 'pilot', score: '50元' });
});

// Place 2 is in the table, so the own row replaces the one there, though its amount of 100 is
// lower; 57 isn't, so the own row goes on top.
test.each([
  [2, '1 我2 3'],
  [57, '我57 1 2 3'],
])('whoever is on place %i of the own ranking stands there or above all', (rank, order) => {
  const pilot = { ...ranking(...many('飞', 9000, 3)), selfRank: entry('我', 100, rank) };
  const rows = toTableRows({ user: ranking(), pilot }, 'pilot');
  expect(rows.map((row) => (row.isOwn ? `我${row.rank}` : row.rank)).join(' ')).toBe(order);
  // Seen as a user, the pilot's own place doesn't count.
  expect(toTableRows({ user: ranking(), pilot }, 'user')).toHaveLength(3);
});

// The ear of rice takes two UTF-16 units, and cutting by index would split it.
test('of a name only its first letter shows, whole', () => {
  expect(['禾丰农场', '🌾农', ''].map(maskNickname)).toEqual(['禾**', '🌾**', '']);
});
