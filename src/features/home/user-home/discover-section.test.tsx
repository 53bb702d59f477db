/*
 * Checks that a double press on an entry of the discover section pushes one route, and which one.
 * Pilots and stores come from mocked requests, while the presses go through the section down to
 * `router.push`. Each case names the text to press and the route to expect.
 */
import { act, render } from '@testing-library/react';
import { router } from 'expo-router';
import { fetchNearbyPilots, type NearbyPilot } from '@/services/api/location';
import { fetchStoreList } from '@/services/api/store';
import { pressText } from '@/test/press';
import { DiscoverSection } from './discover-section';
import { serviceTypes } from './service-types';

jest.mock('@/services/api/location');
jest.mock('@/services/api/store');

const selector = (params = {}) => ({
  pathname: '/user/create-order',
  params: { openServiceSelector: '1', ...params },
});

/**
 * Its row shows the fallback name '飞手', which is how the test finds it; the route still gets the
 * id.
 */
const NAMELESS: NearbyPilot = { userId: '7', nickname: '', avatarUrl: '' };
/**
 * With an empty id, the nickname takes its place in the route.
 */
const WITHOUT_ID: NearbyPilot = { userId: '', nickname: '周航', avatarUrl: '' };

test.each([
  ['高空清洗', selector({ serviceCategoryName: '高空清洗', serviceCategoryIndex: 1 })],
  ['更多', selector()],
  ['去下单', '/user/create-order'],
  ['我的订单 >', '/profile/my-orders'],
  ['飞手', { pathname: '/profile/intro', params: { id: '7' } }],
  ['周航', { pathname: '/profile/intro', params: { id: '周航' } }],
])('a double press on %s opens one page', async (text, page) => {
  const push = jest.spyOn(router, 'push').mockReset();
  jest.mocked(fetchNearbyPilots).mockResolvedValue([NAMELESS, WITHOUT_ID]);
  jest.mocked(fetchStoreList).mockResolvedValue({ list: [], total: 0 });
  render(
    <DiscoverSection
      isLocating={false}
      lat={31.82}
      lng={117.22}
      locationError={null}
      onRetryLocate={() => {}}
      serviceTypes={serviceTypes}
    />,
  );
  // Lets the mocked answers arrive, since there are no pilot rows to press before that.
  await act(async () => {});
  await pressText(text);
  await pressText(text);
  expect(push.mock.calls).toEqual([[page]]);
});
