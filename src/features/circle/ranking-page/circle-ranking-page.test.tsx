/*
 * Opens the ranking through real routes after the stored role has changed, to show that the page
 * goes by the role at its own opening and not by the one at the start.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { RoleProvider } from '@/core/navigation/role-context';
import { setCurrentRole } from '@/core/storage';
import { fetchDroneOrderRank, type RankEntry } from '@/services/api/rank';
import { openRoutes } from '@/test/open-routes';
import { CircleRankingPage } from './circle-ranking-page';

jest.mock('@/services/api/rank');

test('whoever became a pilot since the start finds their place among the pilots', async () => {
  // The place tells which ranking it came from: 57 for pilots, 4 for users. With both lists empty,
  // the own row is the whole table.
  jest.mocked(fetchDroneOrderRank).mockImplementation(async ({ searchType }) => ({
    list: [],
    selfRank: { rank: searchType === 'pilot' ? 57 : 4, nickname: '陈默' } as RankEntry,
  }));
  setCurrentRole('user');
  openRoutes('/', {
    './_layout.tsx': () => (
      <RoleProvider>
        <Stack />
      </RoleProvider>
    ),
    './index.tsx': () => null,
    './ranking.tsx': CircleRankingPage,
  });
  setCurrentRole('pilot');
  await act(async () => router.push('/ranking'));
  expect(screen.getByText('57')).toBeTruthy();
});
