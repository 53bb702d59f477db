/*
 * Serves the pages for new machines: the choices for filtering, the list, one machine with its
 * parameters, and a brand. FILTER_FIELDS is the hub: the config call sends its codes and names to
 * the app, and the list call gets a code back under the same key and looks up its test. A new
 * figure therefore needs its entry there, and both calls follow. Machines are taken from the world
 * on each request, and toRow gives list, detail and brand page the same fields.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import { type Figures, logoKey, type Machine, pictureKeys } from '../world/goods/goods';
import { findById } from '../world/ids';
import type { World } from '../world/world';
import {
  findGoods,
  findHome,
  machinesOf,
  metresTo,
  pageOfGoods,
  toItems,
  toMerchant,
  toOffer,
} from './goods-answers';

/** How `pageOfGoods` sorts. */
const SORTS = [
  { code: 'default', name: '综合排序' },
  { code: 'price_asc', name: '价格从低到高' },
  { code: 'price_desc', name: '价格从高到低' },
];
/**
 * Offered only to an account for which a home is found, since there is nothing to measure from
 * otherwise.
 */
const NEARBY = { code: 'nearby', name: '离我最近' };

const SCENARIOS = [
  ['agriculture', '农业植保'],
  ['payload_lift', '载荷吊运'],
  ['cleaning', '清洗作业'],
  ['inspection', '巡检'],
  ['logistics', '物流运输'],
  ['surveying', '测绘'],
  ['light_show', '灯光表演'],
  ['evtol', 'eVTOL'],
].map(([code, name]) => ({ code, name }));

/** Ranges between these limits. What lies on a limit belongs to both sides, as their names say. */
const ranges = (name: string, unit: string, ...limits: number[]) => ({
  name,
  options: [0, ...limits].map((from, index) => {
    // Each lower limit meets the next one as its upper: with 10, 30, 50 and 100 the ranges start
    // at 0, 10, 30, 50 and 100. The last finds no partner and stays open.
    const to = limits[index] ?? Number.POSITIVE_INFINITY;
    // The limits 10 and 30 give '10-30公斤', the open end gives '100公斤以上', and the range from 0 is
    // named '10公斤以下' below.
    const range = Number.isFinite(to) ? `${from}-${to}${unit}` : `${from}${unit}以上`;
    return {
      code: String(from),
      name: from ? range : `${to}${unit}以下`,
      // A payload of 30 is found under 10-30 as well as under 30-50.
      fits: (value: unknown) => Number(value) >= from && Number(value) <= to,
    };
  }),
});

const ENERGY_MODES = { battery: '电池', hybrid: '油电混动', tethered: '地面系留供电' };

/** By which the machines can be chosen. */
const FILTER_FIELDS: Record<keyof Figures, ReturnType<typeof ranges>> = {
  energyMode: {
    name: '动力方式',
    options: Object.entries(ENERGY_MODES).map(([code, name]) => ({
      code,
      name,
      fits: (value) => value === code,
    })),
  },
  payloadWeight: ranges('最大载重', '公斤', 10, 30, 50, 100),
  sprayWidth: ranges('喷幅', '米', 6, 9, 11),
  tankVolume: ranges('药箱容量', '升', 20, 40, 60),
  batteryCapacity: ranges('电池容量', '安时', 10, 20, 30),
};

/**
 * Their order in FILTER_FIELDS is the order in which the app receives the filters.
 */
const FILTER_KEYS = Object.keys(FILTER_FIELDS) as (keyof Figures)[];

/** Whose parameters stand together; each goes to the first that fits. */
const GROUPS = [
  { group: 'power', name: '动力与续航', pattern: /电|动力|航时/ },
  { group: 'body', name: '机身', pattern: /机身|防护|抗风/ },
  { group: 'work', name: '作业能力', pattern: /./ },
];

export function registerSceneProduct(router: ApiRouter, world: World) {
  const findMachines = () => machinesOf(world, 'drone');

  router.post('/api/v1Mall/drone/config', ({ account }) => ({
    sortOptions: findHome(world, account) ? [...SORTS, NEARBY] : SORTS,
    scenarios: SCENARIOS,
    filterFields: FILTER_KEYS.map((key) => ({
      key,
      name: FILTER_FIELDS[key].name,
      options: FILTER_FIELDS[key].options.map(({ code, name }) => ({ code, name })),
    })),
  }));

  router.post('/api/v1Mall/drone/list', ({ account, body }) => {
    const found = findMachines().filter((machine) => isWanted(machine, body));
    return pageOfGoods(world, account, found, body, toRow);
  });

  router.post('/api/v1Mall/drone/detail', ({ account, body }) => {
    const machine = findGoods(findMachines(), body.productId);
    // The row brings the small card picture as mainImage; the detail puts the first picture of the
    // page in its place, so the row must be spread first.
    const { page, description } = pictureKeys(machine);
    return {
      ...toRow(machine),
      mainImage: page[0],
      carouselImages: page,
      detailImages: description,
      imageCount: page.length,
      videoCount: 0,
      configItems: toItems(machine.parameters.slice(0, 6)),
      store: {
        ...toMerchant(machine.store),
        distance: metresTo(machine.store, world, account),
      },
    };
  });

  router.post('/api/v1Mall/drone/params', ({ body }) => {
    const { id, parameters } = findGoods(findMachines(), body.productId);
    // The order of GROUPS decides: a label with both 电 and 防护 goes to 'power'. The last pattern
    // takes whatever is left, so it has to stay last.
    const groupOf = (label: string) => GROUPS.find(({ pattern }) => pattern.test(label));
    const groups = GROUPS.map((group) => ({
      group: group.group,
      name: group.name,
      items: toItems(parameters.filter(([label]) => groupOf(label) === group)),
    }));
    // Groups without parameters are left out rather than shown empty.
    return { productId: id, groups: groups.filter(({ items }) => items.length > 0) };
  });

  router.post('/api/v1Mall/drone/brand/detail', ({ body }) => {
    const brand = findById(world.brands, body.brandId);
    if (!brand) throw new Refusal('品牌不存在');
    // The count covers all machines of the brand, the rows just the first three.
    const onSale = findMachines().filter((machine) => machine.brand === brand);
    return {
      brandId: brand.id,
      name: brand.name,
      icon: logoKey(brand),
      description: brand.description,
      hotProducts: onSale.slice(0, 3).map(toRow),
      onSaleCount: onSale.length,
    };
  });
}

/**
 * Brand, scenarios and figures must all agree, while one shared scenario is enough. Whatever is
 * left empty does not narrow the list.
 */
function isWanted({ brand, scenarios, figures }: Machine, body: Fields) {
  const brandId = readText(body.brandId);
  const wanted = Array.isArray(body.scenarios) ? body.scenarios : [];
  return (
    (!brandId || brandId === String(brand.id)) &&
    (wanted.length === 0 || wanted.some((scenario) => scenarios.includes(scenario))) &&
    FILTER_KEYS.every((key) => {
      const code = readText(body[key]);
      const option = FILTER_FIELDS[key].options.find((one) => one.code === code);
      // The range from 0 has the code '0', which as text still counts as a choice. A machine
      // without the figure drops out once that filter is set, and an unknown code finds nothing.
      return !code || (figures[key] !== undefined && option?.fits(figures[key]));
    })
  );
}

/** The app names the scenarios itself. */
const toRow = (machine: Machine) => ({
  ...toOffer(machine),
  brandId: machine.brand.id,
  brandName: machine.brand.name,
  mainImage: pictureKeys(machine).card,
  scenarios: machine.scenarios,
  merchantId: machine.store.id,
  shopName: machine.store.name,
  shopLogoUrl: toMerchant(machine.store).shopLogoUrl,
});
