/*
 * Tests the merchant search through the farm shop page, which has tabs for shops and goods, and
 * the repair shop page. The shop service is mocked, and by default a shop search answers with a
 * name made from the word searched for, so the visible rows tell which search they belong to.
 * Pages opened from the results are replaced by one that prints its route parameters.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { fetchStoreCatalogList, fetchStoreList } from '@/services/api/store';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, type } from '@/test/press';
import { FarmResSearchPage } from './farm-res-search-page';
import { MaintainSearchPage } from './maintain-search-page';

jest.mock('@/services/api/store');

const fetchStores = jest.mocked(fetchStoreList);
const fetchGoods = jest.mocked(fetchStoreCatalogList);

/**
 * The distance is unknown unless a test passes one; whatever it passes overrides the defaults.
 */
const store = (shopName: string, more = {}) => ({
  businessScopes: [],
  contactAddress: '',
  contactPhone: '',
  distanceKm: null,
  distanceText: '',
  merchantId: `id of ${shopName}`,
  shopIntroduction: '',
  shopLogoUrl: '',
  shopName,
  ...more,
});
const storesNamed = (...names: string[]) => ({ list: names.map((name) => store(name)), total: 0 });

/**
 * Product and merchant have different ids, so the printed parameters show which of them was handed
 * on.
 */
const SPRAY = {
  itemId: '7',
  itemType: 'agricultural',
  merchantId: '8',
  previewImg: '',
  price: 0,
  priceOnNegotiation: 1,
  priceText: '',
  productTitle: '助剂',
  shopLogoUrl: '',
  shopName: '丰泽',
  stock: 1,
  subtitle: '',
};

/**
 * Makes both the opening of a page and its parameters readable as text.
 */
const Parameters = () => <Text>{`opened ${JSON.stringify(useRouteParams())}`}</Text>;

const open = (Page: () => React.ReactNode) =>
  act(async () =>
    openRoutes('/search', {
      './search.tsx': Page,
      './circle/farm-res-profile.tsx': Parameters,
      './mall/store-detail.tsx': Parameters,
      './mall/store-item-detail.tsx': Parameters,
    }),
  );

const FARM_FIELD = '搜索农资店/商品';
const REPAIR_FIELD = '搜索维修网点名称';

async function search(field: string, text: string) {
  type(field, text);
  await press('搜索');
}

/**
 * Lists the labels of the enter buttons on view, in page order. The list of the other tab stays in
 * the document, hidden by style, so its buttons have to be filtered out.
 */
const found = () =>
  screen
    .queryAllByRole('button', { name: /^(进店|详情)/ })
    .filter((button) => !button.closest('[style*="display: none"]'))
    .map((button) => button.getAttribute('aria-label'));

beforeEach(() => {
  jest.resetAllMocks();
  // Keeps words searched for in one test from being offered in the next.
  localStorage.clear();
  // Searching for '甲' finds '甲店'.
  fetchStores.mockImplementation(async ({ keyword = '' } = {}) => storesNamed(`${keyword}店`));
  fetchGoods.mockResolvedValue({ list: [SPRAY], total: 1 });
});

test('each tab searches for a word once, when it is first looked at', async () => {
  // The same product id at another merchant: both must appear, so the id alone cannot tell rows
  // apart.
  const sameNumber = { ...SPRAY, merchantId: '9', shopName: '皖中' };
  fetchGoods.mockResolvedValue({ list: [SPRAY, sameNumber], total: 2 });
  await open(FarmResSearchPage);
  // Looking at both tabs before any search must send nothing, which the full lists of calls at the
  // end confirm.
  await press('商品', 'tab');
  await press('店铺', 'tab');
  // The spaces around the word must not reach the server.
  await search(FARM_FIELD, ' 甲 ');
  await press('商品', 'tab');
  expect(found()).toEqual(['进店丰泽', '进店皖中']);
  await press('店铺', 'tab');
  expect(found()).toEqual(['进店甲店']);
  await search(FARM_FIELD, '乙');
  expect(found()).toEqual(['进店乙店']);
  // Still the one call for '甲': the goods tab is out of sight and has not asked for '乙' yet.
  expect(fetchGoods).toHaveBeenCalledTimes(1);
  await press('商品', 'tab');

  const page = { pageNum: 1, pageSize: 10 };
  const ofShops = { ...page, serviceType: 'agri', sort: 'recommend' };
  // Comparing all calls also shows that going back to a tab with its results loaded asked nothing
  // again.
  expect(fetchStores.mock.calls).toEqual([
    [{ ...ofShops, keyword: '甲' }],
    [{ ...ofShops, keyword: '乙' }],
  ]);
  const ofGoods = { ...page, tabType: 'agricultural' };
  expect(fetchGoods.mock.calls).toEqual([
    [{ ...ofGoods, keyword: '甲' }],
    [{ ...ofGoods, keyword: '乙' }],
  ]);
});

test('a failed search keeps its word, says so, and can be tried again', async () => {
  await open(MaintainSearchPage);
  // The error has no message, so the advice after the comma is the app's own wording.
  fetchStores.mockRejectedValueOnce(new Error());
  await search(REPAIR_FIELD, '水泵');
  expect(screen.getByText('搜索失败，请稍后重试')).toBeTruthy();
  expect(screen.queryByText('暂无搜索结果')).toBeNull();
  expect(screen.getByDisplayValue('水泵')).toBeTruthy();
  await press('重试');
  expect(found()).toEqual(['详情水泵店']);
});

test('old words search again, and show again once a word without results is taken away', async () => {
  await open(MaintainSearchPage);
  await search(REPAIR_FIELD, '甲');
  // No names make an empty answer, used for this search alone.
  fetchStores.mockResolvedValueOnce(storesNamed());
  await search(REPAIR_FIELD, '乙');
  expect(screen.getByText('暂无搜索结果')).toBeTruthy();
  // Nobody has looked for the next word yet.
  type(REPAIR_FIELD, '丙');
  expect(screen.queryByText('暂无搜索结果')).toBeNull();
  // Clearing the field brings up the earlier words as buttons, and pressing one searches for it at
  // once.
  await press('清空');
  await press('甲');
  expect(found()).toEqual(['详情甲店']);
  expect(screen.getByDisplayValue('甲')).toBeTruthy();

  // Emptying the field by typing leaves the results in place; only the search button then removes
  // them.
  type(REPAIR_FIELD, '');
  expect(found()).toEqual(['详情甲店']);
  await press('搜索');
  expect(found()).toEqual([]);
  const words = screen.getAllByRole('button', { name: /^[甲乙]$/ });
  // The word searched for last comes first: '甲' was used again after '乙'.
  expect(words.map(({ textContent }) => textContent)).toEqual(['甲', '乙']);
  // For '甲', '乙' and '甲' again; the empty search sent nothing.
  expect(fetchStores).toHaveBeenCalledTimes(3);
});

test('who presses again waits no longer, and the late answer of a former search is dropped', async () => {
  await open(FarmResSearchPage);
  // Holds the answer for '甲' back until '乙' has been answered.
  const answer = holdNextCall(fetchStores);
  await search(FARM_FIELD, '甲');
  await press('搜索');
  // Pressing again with the same word while its answer is awaited sends no second request.
  expect(fetchStores).toHaveBeenCalledTimes(1);
  await search(FARM_FIELD, '乙');
  await act(async () => answer(storesNamed('甲店')));
  expect(found()).toEqual(['进店乙店']);
});

test('a double press opens one page', async () => {
  await open(FarmResSearchPage);
  await search(FARM_FIELD, '甲');
  const card = screen.getByRole('button', { name: '进店甲店' });
  // Both clicks fall into one act with no wait between them, as a fast double press would.
  await act(async () => {
    fireEvent.click(card);
    fireEvent.click(card);
  });
  expect(screen.getAllByText(/^opened/)).toHaveLength(1);
  expect(screen.getByText('opened {"shopId":"id of 甲店"}')).toBeTruthy();
});

// One case presses the card and the other the shop button; each must pass its own parameters.
test.each([
  ['查看助剂', { itemId: '7', itemType: 'agricultural', merchantId: '8' }],
  ['进店丰泽', { storeId: '8' }],
])('goods and their shop open by buttons of their own: %s', async (name, parameters) => {
  await open(FarmResSearchPage);
  await press('商品', 'tab');
  await search(FARM_FIELD, '助剂');
  // Looks for nested buttons, by role as well as by element.
  expect(document.querySelector('[role=button] [role=button], button button')).toBeNull();
  await press(name);
  expect(screen.getByText(`opened ${JSON.stringify(parameters)}`)).toBeTruthy();
});

test('only farm shops tell how far they are, in the words of the server if it has any', async () => {
  // Covers a number alone, a number with the server's text, no distance, and zero, which still
  // counts as a distance.
  const near = [
    store('甲', { distanceKm: 2.5 }),
    store('乙', { distanceKm: 3, distanceText: '3公里' }),
    store('丙'),
    store('丁', { distanceKm: 0 }),
  ];
  fetchStores.mockResolvedValue({ list: near, total: 4 });
  await open(FarmResSearchPage);
  await search(FARM_FIELD, '店');
  const distances = screen.getAllByText(/km$|公里$/).map(({ textContent }) => textContent);
  // Three texts for four shops: the one without a distance shows none.
  expect(distances).toEqual(['距您 2.5km', '3公里', '距您 0.0km']);
});
