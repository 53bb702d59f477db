/** @jest-environment-options {"customExportConditions": ["node"]} */
import {
  fetchSceneConfig,
  fetchSceneProductDetail,
  fetchSceneProductList,
  fetchSceneProductParams,
  type SceneProductQuery,
} from '@/services/api/scene-product';
import { fetchSecondHandProductList } from '@/services/api/second-hand';
import { fetchStoreItemDetail, fetchStoreList } from '@/services/api/store';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';

/**
 * One sandbox serves all tests here, so a test that changed its goods would change what later ones
 * see.
 */
let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startServices();
});

// Repeated for each test, because the one about distances ends logged in as the pilot.
beforeEach(() => connectApp(sandbox));

afterAll(() => sandbox.close());

/** All rows of a list, each of them once. */
async function readAll<Row extends { productId: string }>(
  fetchPage: (page: { pageNum: number }) => Promise<{ list: Row[]; total: number }>,
) {
  // Fetched for its total alone; the first page is read again with the others.
  const { total } = await fetchPage({ pageNum: 1 });
  // Counts on ten rows a page: a total of 23 gives the pages 1, 2 and 3, and a total of 0 gives
  // none.
  const pages = Array.from({ length: Math.ceil(total / 10) }, (_, index) => index + 1);
  const rows = (await Promise.all(pages.map((pageNum) => fetchPage({ pageNum })))).flatMap(
    ({ list }) => list,
  );
  // Pages that overlap or skip a row would leave fewer distinct ids than the total.
  expect(new Set(rows.map(({ productId }) => productId)).size).toBe(total);
  return rows;
}

const readMachines = (query: SceneProductQuery = {}) =>
  readAll((page) => fetchSceneProductList({ ...query, ...page }));

test('every filter finds some machines and leaves others out', async () => {
  const { scenarios, filterFields } = await fetchSceneConfig();
  const queries: SceneProductQuery[] = [
    ...scenarios.map((option) => ({ scenarios: [String(option.code)] })),
    ...filterFields.flatMap(({ key, options }) =>
      options.map((option) => ({ [key]: option.code })),
    ),
  ];
  const all = await fetchSceneProductList();
  for (const query of queries) {
    const { total } = await fetchSceneProductList(query);
    // The query stands on both sides so that a failure prints which filter broke. A total equal to
    // that of the whole list would mean that the filter had no effect.
    expect([query, total > 0 && total < all.total]).toEqual([query, true]);
  }

  const large = await readMachines({ tankVolume: '60', scenarios: ['payload_lift'] });
  for (const { productId } of large) {
    const { groups } = await fetchSceneProductParams({ productId });
    const items = groups.flatMap((group) => group.items);
    const tank = items.find(({ label }) => label === '药箱容积');
    // parseFloat takes the number in front of a unit. A machine without this row yields NaN, which
    // fails the comparison too.
    expect(Number.parseFloat(tank?.value ?? '')).toBeGreaterThanOrEqual(60);
  }
});

test('machines are sorted by price, open ones last, and found by brand, dealer and words', async () => {
  const sorted = await readMachines({ sort: 'price_asc' });
  // A price of 0 means that none is set, so it counts as infinite and has to come last. Two of
  // them subtract to NaN, which sorting treats as equal.
  const prices = sorted.map(({ price }) => price || Number.POSITIVE_INFINITY);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));

  const all = await readMachines();
  // Any row would do as the sample, as long as the list has more than 30 and no other machine
  // matches its full title.
  const { brandId, merchantId, productTitle } = all[30];
  const ofBrand = all.filter((machine) => machine.brandId === brandId);
  // toEqual compares the order as well, so a filter must keep the rows in the order of the
  // unfiltered list.
  expect(await readMachines({ brandId })).toEqual(ofBrand);
  const ofDealer = all.filter((machine) => machine.merchantId === merchantId);
  expect(await readMachines({ merchantId })).toEqual(ofDealer);
  expect(await readMachines({ keyword: productTitle })).toEqual([all[30]]);
});

test('a dealer is as far away as from the first address', async () => {
  const machines = await readMachines({ sort: 'nearby' });
  const measure = async (place: number) => {
    const { store } = await fetchSceneProductDetail(machines[place]);
    return store.distance;
  };
  expect(await measure(0)).toBeGreaterThan(0);
  // The list came sorted by distance, so its last machine must be farther away than its first.
  expect(await measure(machines.length - 1)).toBeGreaterThan(Number(await measure(0)));
  logIn(sandbox, sandbox.world.ready.pilot);
  // This account has no address to measure from: the distance is null, and the sort by distance
  // isn't offered.
  expect(await measure(0)).toBeNull();
  const { sortOptions } = await fetchSceneConfig();
  expect(sortOptions.map(({ code }) => code)).not.toContain('nearby');
});

test('a used machine is of a known model, and cheaper than a new one', async () => {
  const machines = await readMachines();
  for (const { productTitle, price } of await readAll(fetchSecondHandProductList)) {
    // Cuts the title at its year: "秋穗40 2021 年款 九成新" would leave "秋穗40 ", which one new machine's
    // title must start with.
    const model = productTitle.replace(/\d{4} 年款.*/, '');
    const sameModel = machines.filter((machine) => machine.productTitle.startsWith(model));
    expect([model, sameModel.length]).toEqual([model, 1]);
    // A new machine without a price counts as infinitely dear, so any used price passes.
    expect(price).toBeLessThan(sameModel[0].price || Number.POSITIVE_INFINITY);
  }
});

test('shops are chosen by what they sell', async () => {
  const goods = {
    drone: await readMachines(),
    second_hand: await readAll(fetchSecondHandProductList),
  };
  for (const catalogType of ['drone', 'second_hand'] as const) {
    const { list } = await fetchStoreList({ catalogType, pageSize: 50 });
    const sellers = goods[catalogType].map(({ merchantId }) => merchantId);
    // Sets, because a shop with several machines appears once per machine among the sellers. A
    // shop too many fails as well as one too few.
    expect(new Set(list.map(({ merchantId }) => merchantId))).toEqual(new Set(sellers));
  }
});

test('the video of a course stands among its pictures', async () => {
  const filmed = sandbox.world.goods.filter((one) => one.kind === 'school' && one.video);
  // Without a filmed course the loop below would check nothing and still pass.
  expect(filmed.length).toBeGreaterThan(0);
  for (const { id, store } of filmed) {
    const { bannerContent } = await fetchStoreItemDetail({
      merchantId: String(store.id),
      itemId: String(id),
      tabType: 'school',
    });
    const [key] = bannerContent.filter((one) => one.endsWith('.mp4'));
    expect([key, sandbox.world.objects.get(key)?.type]).toEqual([key, 'video/mp4']);
  }
});
