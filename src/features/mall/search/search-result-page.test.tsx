/*
 * Drives the mall's search page from typing to the opened shop or machine, with the HTTP request,
 * the page opener and the event tracker replaced by mocks. `open` pushes the page onto an empty
 * start route, so that going back has somewhere to land. `search` types a keyword and relies on
 * `tap` to let the page's delay pass, while a bare `press` leaves that delay pending until
 * `settle`. The tests then compare what is on the screen with the calls the mocks have gathered.
 */
import { act, screen, within } from '@testing-library/react';
import { router } from 'expo-router';
import { ApiError, request } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { trackEventData } from '@/services/analytics';
import { openRoutes } from '@/test/open-routes';
import { press, settle, tap, type } from '@/test/press';
import { SearchResultPage } from './search-result-page';

jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const server = jest.mocked(request);
const reports = () => jest.mocked(trackEventData).mock.calls;

// The page waits on a timer before it searches, hence the fake ones. Resetting also drops answers
// queued by an earlier test, so the empty list has to be set again afterwards as the default.
beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  localStorage.clear();
  server.mockResolvedValue({ list: [] });
});

async function open(query = '') {
  openRoutes('/', { './index.tsx': () => null, './search.tsx': SearchResultPage });
  await act(async () => router.push(`/search${query}`));
  await settle();
}

async function search(text: string) {
  type('搜索商品', text);
  await tap('搜索');
}

test('quick presses search once, for what the field held, and blanks never do', async () => {
  await open();
  await search('  ');
  expect(screen.getByText('暂无搜索历史')).toBeTruthy();

  // The spaces are gone by the time the page gets the keyword, so ' 禾 ' is reported as '禾'. The
  // second press replaces the timer of the first, and the later '禾翎' changes nothing, because the
  // keyword was taken at the press.
  type('搜索商品', ' 禾 ');
  await press('搜索');
  await press('搜索');
  type('搜索商品', '禾翎');
  await settle();
  expect(server).toHaveBeenCalledTimes(1);
  expect(reports()).toEqual([
    ['search', { keyword: '禾', scene: 'mall' }],
    ['mall_search_trigger', { keyword: '禾' }],
  ]);
});

test('whoever goes back before a search begins has dropped it', async () => {
  await open();
  await search('禾');
  // Forgets the calls of the first search, so the last check counts just what follows. Clearing
  // keeps the default answer, which a reset would drop.
  jest.clearAllMocks();
  type('搜索商品', '云');
  await press('搜索');
  await tap('返回');
  expect(screen.getByRole('button', { name: '禾' })).toBeTruthy();

  // The field still holds '云', but no results are open now. Going back therefore leaves the page,
  // and it is the loss of focus that cancels the timer.
  await press('搜索');
  await tap('返回');
  expect(screen.queryByLabelText('搜索商品')).toBeNull();
  expect([server.mock.calls, reports()]).toEqual([[], []]);
});

test('a double press on a cross removes one old keyword, though the next one takes its place', async () => {
  await open();
  for (const keyword of ['禾', '云', '麦']) await search(keyword);
  await tap('返回');
  await tap('编辑搜索历史');
  // The newest keyword stands first, so both presses aim at the place of 麦. Once it is gone 云
  // moves up into that place, and the second press must not take it too.
  await press(/^删除/);
  await press(/^删除/);
  await tap('完成');
  expect(['麦', '云', '禾'].map((name) => screen.queryByRole('button', { name }) !== null)).toEqual(
    [false, true, true],
  );
});

const PAGE = { keyword: '禾', pageNum: 1, pageSize: 20 };
const STORES = ['/api/v1Mall/store/list', { ...PAGE, sort: 'recommend' }] as const;

// Each row gives the query, the tab's label, the URL and the data expected. Without a mode the
// results open on the brands, whose request comes first, so only the last call is compared.
test.each([
  ['', '门店', STORES[0], { ...STORES[1], catalogType: 'drone' }],
  ['', '无人机', '/api/v1Mall/drone/list', { ...PAGE, sort: 'default' }],
  ['?mode=secondHand', '店铺', STORES[0], { ...STORES[1], catalogType: 'second_hand' }],
  ['?mode=secondHand', '商品', '/api/v1Mall/secondHand/list', { ...PAGE, sort: 'default' }],
])('with "%s" the tab %s asks for its own kind', async (query, tab, url, data) => {
  await open(query);
  await search('禾');
  await tap(tab, 'tab');
  expect(server).toHaveBeenLastCalledWith(url, expect.objectContaining({ data }));
});

test('brands are found whatever the case, each once, in the place of its first row', async () => {
  const brand = (brandId: string, name: string) => ({ brandId, name });
  // Brand 2 comes first as 旧名 and last as AIRX: it keeps its first place but takes its last name.
  // The order is 2, 1, 3, and 'air' leaves AIRX and XAir.
  server.mockResolvedValue({
    hotList: [brand('2', '旧名'), brand('1', 'XAir')],
    groups: [
      { brands: [brand('1', 'XAir'), brand('3', '禾翎')] },
      { brands: [brand('2', 'AIRX')] },
    ],
  });
  await open();
  await search('air');
  const rows = screen.getAllByRole('button', { name: /品牌$/ });
  expect(rows.map((row) => row.getAttribute('aria-label'))).toEqual([
    '查看AIRX品牌',
    '查看XAir品牌',
  ]);
});

test('a failed search offers another try, which brings the machines with their shops', async () => {
  await open();
  await search('禾');
  // What shows isn't asked for again.
  await search('禾');
  expect(server).toHaveBeenCalledTimes(1);
  server.mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await tap('无人机', 'tab');
  expect(screen.getByText('系统繁忙')).toBeTruthy();
  // The same keyword is asked for again here because the tab shows a failure. An empty object
  // brings no text of its own, so the page's 搜索失败 stands in.
  server.mockRejectedValueOnce({});
  await search('禾');
  expect(screen.getByText('搜索失败')).toBeTruthy();

  // Prices come in hundredths: 1280050 shows as ¥12,800.5. A price of 0 stays ¥0, while
  // `priceOnNegotiation` 1 wins over any price, and an empty shop name adds nothing to the card.
  const machine = { productId: '7', productTitle: '秋穗', price: 1280050, shopName: '皖中' };
  server.mockResolvedValueOnce({
    list: [
      { ...machine, merchantId: '5' },
      { ...machine, productId: '8', price: 0 },
      { ...machine, productId: '9', priceOnNegotiation: 1, shopName: '' },
    ],
  });
  await tap('重试');
  const cards = screen.getAllByRole('button', { name: '查看秋穗' });
  const texts = ['秋穗¥12,800.5皖中', '秋穗¥0皖中', '秋穗面议'];
  expect(cards.map(({ textContent }) => textContent)).toEqual(texts);
  // Screen readers and browsers know no button in a button.
  expect(cards.flatMap((card) => within(card).queryAllByRole('button'))).toEqual([]);

  // The second shop is known by its name alone.
  await tap('进店皖中', 'button', 1);
  // The tap before this opened nothing, since that machine has no `merchantId`. These two presses
  // open shop 5 once, which leaves two calls in all with the machine opened last.
  await press('进店皖中');
  await press('进店皖中');
  await settle();
  await tap('查看秋穗', 'button', 2);
  expect(jest.mocked(openPage).mock.calls).toEqual([
    [{ pathname: '/mall/store-detail', params: { storeId: '5', source: 'scene' } }],
    [{ pathname: '/mall/product-detail', params: { productId: '9', source: 'scene' } }],
  ]);
});
