/*
 * Reads the same kinds of answers through the lists and details of new machines, used machines and
 * spare parts, so that their differences in prices, names and defaults stand side by side.
 * `request` is mocked throughout: `answerWith` sets what it returns, and `sentBody` shows what the
 * latest call sent. The last cases check that bad parameters fail before any request.
 */
import { request } from '@/core/http';
import { fetchSceneProductDetail, fetchSceneProductList } from './scene-product';
import { fetchSecondHandProductDetail, fetchSecondHandProductList } from './second-hand';
import { fetchSparePartDetail, fetchSparePartList, wordPartPrice } from './spare-part';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const answerWith = (answer: unknown) => jest.mocked(request).mockResolvedValue(answer);
const sentBody = () => jest.mocked(request).mock.lastCall?.[1]?.data;

// Drops recorded calls and the set answer alike. Without it, calls from earlier tests would break
// the check that nothing was sent.
beforeEach(() => jest.mocked(request).mockReset());

// Prices come in fen: 1234 is worded ¥12.34, and 990 is ¥9.9 without a closing zero. A blank
// `priceText` counts as none. At a price of 0 a part keeps the server's text, while machines turn
// to 面议.
test.each([
  [{ price: 123400, priceText: ' ¥1234起 ' }, '¥1234起', '¥1234起', '¥1234起'],
  [{ price: 1234, priceText: ' ' }, '¥12.34', '¥12.34', '¥12.34'],
  [{ price: 990 }, '¥9.9', '¥9.9', '¥9.9'],
  [{ price: 0, priceText: '¥0' }, '面议', '面议', '¥0'],
  [{ price: 5000, priceOnNegotiation: 1, priceText: '¥50' }, '面议', '面议', '价格面议'],
])('%j costs %s new, %s used and %s as a part', async (price, fresh, used, part) => {
  answerWith({ list: [{ productId: 7, ...price }], total: 1 });
  expect((await fetchSceneProductList()).list[0].priceText).toBe(fresh);
  expect((await fetchSecondHandProductList()).list[0].priceText).toBe(used);
  expect(wordPartPrice((await fetchSparePartList()).list[0])).toBe(part);
});

test('rows without a usable id are left out, and odd members read as empty ones', async () => {
  // Of the five ids only '7' passes; a leading zero is enough to lose the row. The unreadable
  // stock becomes 0, and so does the total of -3.
  const list = ['', '0', '012', 'x1', '7'].map((productId) => ({ productId, stock: '很多' }));
  answerWith({ list, total: -3 });
  const fresh = await fetchSceneProductList();
  expect(fresh).toMatchObject({ total: 0, list: [{ productId: '7', stock: 0, scenarios: [] }] });
  const used = await fetchSecondHandProductList();
  expect(used.list).toMatchObject([{ productId: '7', stock: 0, shopName: '平台商家' }]);
  const parts = await fetchSparePartList();
  expect(parts.list).toMatchObject([{ productId: '7', merchant: { shopName: '' } }]);
  answerWith(null);
  expect(await fetchSceneProductList()).toEqual({ total: 0, list: [] });
});

test('uses have the names of the server, else our own, else their keys', async () => {
  // Trimming comes before the removal of repeats, so both spellings of 'agriculture' end up as one
  // key.
  const scenarios = [' agriculture ', 'agriculture', '', 'fishing'];
  answerWith({ productId: 7, scenarios, store: { merchantId: 3, distance: '1500' } });
  const query = { productId: '7' };
  expect(await fetchSceneProductDetail(query)).toMatchObject({
    scenarios: ['agriculture', 'fishing'],
    scenarioNames: ['农业植保', 'fishing'],
    store: { merchantId: '3', distance: 1500, shopName: '' },
  });
  // Names from the server replace the whole list, even when there is one name for two keys.
  // Without a store the distance is null, not 0.
  answerWith({ productId: 7, scenarios, scenarioNames: ['大田'] });
  expect(await fetchSceneProductDetail(query)).toMatchObject({
    scenarioNames: ['大田'],
    store: { distance: null },
  });
});

// The server's `canBuy: false` wins over a good price and stock. The other rows send no `canBuy`,
// so price, stock and negotiation decide.
test.each([
  [{ price: 100000, stock: 5 }, true],
  [{ price: 100000, stock: 5, canBuy: false }, false],
  [{ price: 0, stock: 5 }, false],
  [{ price: 100000, stock: 0 }, false],
  [{ price: 100000, stock: 5, priceOnNegotiation: 1 }, false],
])('whether the used machine %j can be bought: %s', async (product, canBuy) => {
  answerWith(product);
  expect(await fetchSecondHandProductDetail({ productId: '7' })).toMatchObject({ canBuy });
});

test('a used machine shows each picture once, and only what is filled in', async () => {
  // The count sent is 1, yet 2 is expected, which matches the distinct pictures 'a' and 'b'. The
  // merchant's id also stands in for the missing chat id.
  answerWith({
    previewImg: 'a',
    carouselImages: ['a', 'b', ''],
    imageCount: 1,
    configItems: [{ label: '桨叶', value: ' ' }, { label: '电池', value: '两块' }, null],
    merchant: { merchantId: 12 },
  });
  expect(await fetchSecondHandProductDetail({ productId: '7' })).toMatchObject({
    carouselImages: ['a', 'b'],
    imageCount: 2,
    configItems: [{ label: '电池', value: '两块' }],
    store: { merchantId: '12', merchantImUserId: '12' },
  });
});

// `toEqual` treats an undefined member like an absent one, so this proves that blank filters carry
// no value.
test('only what was asked for is sent', async () => {
  answerWith({});
  await fetchSceneProductList({ brandId: ' 12 ', scenarios: ['agriculture'], sort: undefined });
  const scenes = { pageNum: 1, pageSize: 10, sort: 'default', scenarios: ['agriculture'] };
  expect(sentBody()).toEqual({ ...scenes, brandId: '12' });
  await fetchSecondHandProductList({ keyword: '  ', merchantId: '' });
  expect(sentBody()).toEqual({ pageNum: 1, pageSize: 10, sort: 'default' });
  await fetchSparePartDetail({ productId: ' 15 ' });
  expect(sentBody()).toEqual({ productId: '15' });
});

test.each<[string, () => Promise<unknown>]>([
  ['页码必须为正整数', () => fetchSceneProductList({ pageNum: 1.5 })],
  ['每页条数必须为1-50之间的正整数', () => fetchSceneProductList({ pageSize: 51 })],
  ['品牌ID格式不正确', () => fetchSceneProductList({ brandId: 'abc' })],
  ['商户ID格式不正确', () => fetchSceneProductList({ merchantId: '01' })],
  ['商品ID格式不正确', () => fetchSceneProductDetail({ productId: '' })],
  ['页码格式不正确', () => fetchSecondHandProductList({ pageNum: 0 })],
  ['每页条数必须为1-50之间的整数', () => fetchSecondHandProductList({ pageSize: 0 })],
  ['商品ID无效', () => fetchSparePartDetail({ productId: 'abc' })],
])('%s: nothing is sent', async (message, call) => {
  // The refusal has to arrive as a rejected promise; a call that threw at once would fail the test
  // before `rejects` saw it.
  await expect(call()).rejects.toThrow(message);
  expect(request).not.toHaveBeenCalled();
});
