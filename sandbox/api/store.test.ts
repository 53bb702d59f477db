/** @jest-environment-options {"customExportConditions": ["node"]} */
import { fetchStoreList, type StoreFilters } from '@/services/api/store';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';

let sandbox: Sandbox;

// The services must be running before the app's clients can be connected to them.
beforeAll(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterAll(() => sandbox.close());

test('shops are found by their trade and by every word, and tell how far away they are', async () => {
  const findShops = async (filters: StoreFilters) => {
    // The position is sent with each search, because distances are only known with one.
    const { list } = await fetchStoreList({ latitude: 31.82, longitude: 117.227, ...filters });
    // A distance of null would fail here too.
    for (const { distanceKm } of list) expect(distanceKm).toBeGreaterThan(0);
    return list.map(({ shopName }) => shopName);
  };
  // Spaces around and between the words must not matter.
  expect(await findShops({ serviceType: 'agri', keyword: ' 肥西  农药 ' })).toEqual([
    '丰泽农资服务中心',
    '春雨农业服务社',
  ]);
  // The same words match shops above, but none of that trade: all conditions hold together.
  expect(await findShops({ serviceType: 'repair', keyword: '肥西 农药' })).toEqual([]);
  expect(await findShops({ keyword: '小麦种子' })).toEqual(['禾元种业农资超市', '百籽堂种子行']);
  // One word finds different shops, as only titles of the asked kind are searched.
  expect(await findShops({ catalogType: 'drone', keyword: '秋穗40' })).toEqual(['皖中飞防装备行']);
  expect(await findShops({ catalogType: 'second_hand', keyword: '秋穗40' })).toEqual([
    '云翼无人机维修站',
  ]);
});
