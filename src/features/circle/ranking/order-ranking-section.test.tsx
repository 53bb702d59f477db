/*
 * Renders the section with places in a mixed order and reads from the page which of them show and
 * in what order. The second test looks at the texts of the rows and at who is handed over when a
 * portrait is pressed.
 */
import { render, screen } from '@testing-library/react';
import type { AppRole } from '@/core/storage';
import { press } from '@/test/press';
import { type OrderRankingItem, toOrderRankingItem } from './order-ranking-item';
import { OrderRankingSection } from './order-ranking-section';

const entry = (rank: number): OrderRankingItem =>
  toOrderRankingItem({
    rank,
    userId: `7${rank}`,
    nickname: `第${rank}名`,
    cityName: rank === 4 ? '合肥市' : '',
    avatarUrl: '',
    completedOrderCount: 12,
    completedOrderAmount: 100_099 - rank,
  });

const show = (role: AppRole, ...ranks: number[]) =>
  render(
    <OrderRankingSection
      items={ranks.map(entry)}
      onAvatarPress={(item) => pressed.push(item.userId)}
      onViewMorePress={() => {}}
      role={role}
    />,
  );
const pressed: string[] = [];
/**
 * The second character of a name is its place, which works for places of one digit.
 */
const places = () => screen.getAllByText(/^第.名$/).map((name) => name.textContent?.[1]);

// The podium puts the second to the left of the first, hence 2, 1, 3. Pilots see no place after 3
// and users none after 5; a missing place isn't filled by the next one.
test.each<[AppRole, number[], string[]]>([
  ['pilot', [4, 3, 2, 1, 5], ['2', '1', '3']],
  ['user', [6, 5, 3, 2, 4, 1], ['2', '1', '3', '4', '5']],
  ['user', [3, 1], ['1', '3']],
  ['user', [5, 4], ['4', '5']],
])('a %s sees of the places %j those in this order: %j', (role, ranks, shown) => {
  show(role, ...ranks);
  expect(places()).toEqual(shown);
});

test('rows tell city, orders and whole yuan, and portraits lead to the person', async () => {
  show('user', 4, 5);
  expect(screen.getByText('合肥市 · 完成 12 单')).toBeTruthy();
  expect(screen.getByText('完成 12 单')).toBeTruthy();
  expect(screen.getAllByText('1000元')).toHaveLength(2);
  await press('查看第5名的用户主页');
  expect(pressed).toEqual(['75']);
});
