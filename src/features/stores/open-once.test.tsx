/*
 * Opens a page, presses one of its buttons three times and expects a single call of `openPage`.
 * Requests, navigation and location are faked, so each case runs through the real page and its
 * press handlers. The cases differ only in how they reach the button, which a function in the
 * table does.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { request } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { SearchResultPage } from '@/features/mall/search/search-result-page';
import { openRoutes } from '@/test/open-routes';
import { tap, type } from '@/test/press';
import { PilotSchoolPage } from './directory/pilot-school-page';
import { FarmResSearchPage } from './merchant-search/farm-res-search-page';
import { StoreDetailPage } from './store-home/store-detail-page';
import { StoreItemDetailPage } from './store-item/store-item-detail-page';

// The rest of the module stays real, such as the error class that pages import from it.
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/location/use-city-locator', () => ({
  useCityLocator: () => ({ lng: 117, lat: 31 }),
}));

/**
 * One record carries the fields of a school, shop, brand and goods alike, so the same answer can
 * fill any of the lists below.
 */
const RECORD = {
  brandId: '3',
  canBuy: true,
  imageUrl: 'a.png',
  itemId: '7',
  merchantId: '5',
  name: '丰泽',
  productId: '7',
  productTitle: '助剂',
  shopName: '丰泽',
  tabs: [{ key: 'agricultural', label: '农资' }],
};

/** Answers any question: each page finds what it reads. */
const ANSWER = {
  ...RECORD,
  groups: [],
  hotList: [RECORD],
  list: [RECORD],
  merchant: RECORD,
  total: 1,
};

// Fake timers come before anything is opened, since `open` and the presses move the clock
// themselves. Clearing the storage keeps one case's leftovers from the next.
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(openPage).mockClear();
  jest.mocked(request).mockResolvedValue(ANSWER);
  localStorage.clear();
});

const open = (Page: ComponentType, query = '') =>
  act(async () => {
    openRoutes(`/page?${query}`, { './page.tsx': Page });
    await jest.advanceTimersByTimeAsync(1000);
  });

const schools = () => open(PilotSchoolPage);
const shop = () => open(StoreDetailPage, 'storeId=5');
const course = () => open(StoreItemDetailPage, 'itemId=7&merchantId=5&itemType=school');

/**
 * Takes the page and field first and the tab later, then returns a function, so that the table
 * below is built without opening anything.
 */
const search = (Page: ComponentType, field: string) => (tab: string) => async () => {
  await open(Page);
  type(field, '丰泽');
  await tap('搜索');
  await tap(tab, 'tab');
};
const farmSearch = search(FarmResSearchPage, '搜索农资店/商品');
const mallSearch = search(SearchResultPage, '搜索商品');

test.each([
  ['搜索飞校', 'among the schools', schools],
  ['查看丰泽', 'among the schools', schools],
  ['在线咨询', 'in a shop', shop],
  ['查看助剂详情', 'in a shop', shop],
  ['在线咨询商家', 'below a course', course],
  ['立即购买', 'below a course', course],
  ['进店丰泽', 'among found farm shops', farmSearch('店铺')],
  ['进店丰泽', 'among found farm goods', farmSearch('商品')],
  ['查看助剂', 'among found farm goods', farmSearch('商品')],
  ['查看丰泽品牌', 'among found brands', mallSearch('品牌')],
  ['进店丰泽', 'among found dealers', mallSearch('门店')],
  ['进店丰泽', 'among found machines', mallSearch('无人机')],
  ['查看助剂', 'among found machines', mallSearch('无人机')],
])('a double press on %s %s opens one page', async (name, _place, openIt) => {
  await openIt();
  const button = screen.getByRole('button', { name });
  // The first two presses have no time between them, the third follows 300 ms later. A guard that
  // waits for a render would miss the second, and one that lapses sooner would miss the third.
  await act(async () => {
    fireEvent.click(button);
    fireEvent.click(button);
    await jest.advanceTimersByTimeAsync(300);
    fireEvent.click(button);
  });
  // As `openPage` is a mock, the page stays in view and the third press still finds its button;
  // unguarded, the count would be 3.
  expect(openPage).toHaveBeenCalledTimes(1);
});
