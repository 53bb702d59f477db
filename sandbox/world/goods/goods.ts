import type { NextId } from '../ids';
import type { Store } from '../stores';
import { BRANDS } from './brands';
import { SCHOOLS } from './courses/schools';
import { FARM_GOODS } from './farm-goods';
import type { FarmWare, Job, Lesson, Look, MachineLook, PartKind } from './looks';
import { AGRICULTURE } from './models/agriculture';
import { CLEANING } from './models/cleaning';
import { EVTOL } from './models/evtol';
import { INSPECTION } from './models/inspection';
import { LIGHT_SHOW } from './models/light-show';
import { LOGISTICS } from './models/logistics';
import { type Model, readPrice } from './models/model';
import { PAYLOAD_LIFT } from './models/payload-lift';
import { SURVEYING } from './models/surveying';
import { PAINTS } from './paints';
import { REPAIRS } from './repairs';
import { type GoodsRow, SPARE_PARTS } from './spare-parts';
import { USED_MACHINES, WEAR } from './used-machines';

/** A maker of machines. */
export interface Brand {
  id: bigint;
  name: string;
  /** By which the index sorts it. */
  initial: string;
  /** Of its logo; some have none. */
  colors?: readonly [ground: string, mark: string];
  description: string;
}

interface AnyGoods {
  id: bigint;
  store: Store;
  title: string;
  /** Fen. */
  price: number;
  isNegotiable: boolean;
  /** In place of the plain price, such as "¥1999起"; mostly empty. */
  priceText: string;
  stock: number;
  /** What speaks for it, for its description and its long pictures. A line parted by "；" is a list. */
  points: (readonly [title: string, line: string])[];
  /** The most important ones first. */
  parameters: (readonly [label: string, value: string])[];
}

/** By which people choose a machine: kilograms, metres, litres and Ah. What it doesn't have is absent. */
export interface Figures {
  energyMode: 'battery' | 'hybrid' | 'tethered';
  payloadWeight?: number;
  sprayWidth?: number;
  tankVolume?: number;
  batteryCapacity?: number;
}

export interface Machine extends AnyGoods {
  kind: 'drone' | 'second_hand';
  brand: Brand;
  /** The same for new and used ones. */
  model: string;
  figures: Figures;
  /** What to know of a used one at first sight, beside its title. */
  condition: string[];
  /** Keys of its uses, such as "agriculture". */
  scenarios: string[];
  look: MachineLook;
}

export interface Part extends AnyGoods {
  kind: 'spare_part';
  look: Look<PartKind>;
}

/** Booked at a repair shop, not bought. */
export interface Repair extends AnyGoods {
  kind: 'repair';
  /** What the shop asks of whoever has booked it. */
  visit: Goods['points'][number];
  look: Look<Job>;
}

/** Who buys one gets a voucher for the school. */
export interface Course extends AnyGoods {
  kind: 'school';
  /** What happens when. */
  plan: (readonly [when: string, what: string])[];
  /** What the fee covers, and what it doesn't. */
  fee: string;
  extra: string;
  /** Key of a short clip that shows what is taught. */
  video?: string;
  /** How the school takes the voucher. */
  usageRule: string;
  /** When the money comes back. */
  refundRule: string;
  look: Look<Lesson>;
}

/** What fields need, from 农资 shops. */
export interface FarmGoods extends AnyGoods {
  kind: 'agricultural';
  look: Look<FarmWare>;
}

/** Whatever shops sell. */
export type Goods = Machine | Part | Repair | Course | FarmGoods;

/**
 * Keys of the pictures of goods: the square one for cards, four wide ones for the page, and long ones
 * with texts for the description.
 */
export const pictureKeys = ({ id }: Goods) => ({
  card: `goods/${id}.svg`,
  page: [1, 2, 3, 4].map((view) => `goods/${id}-${view}.svg`),
  description: [1, 2, 3].map((view) => `goods/${id}-text-${view}.svg`),
});

/** Key of a brand's logo. */
export const logoKey = ({ id, colors }: Brand) => colors && `brands/${id}.svg`;

export const seedBrands = (nextId: NextId): Brand[] =>
  BRANDS.map(([name, initial, , colors, description]) => ({
    id: nextId('brands'),
    name,
    initial,
    colors,
    description,
  }));

const DEALERS = new Map(BRANDS.map(([brand, , dealer]) => [brand, dealer]));

const MODELS = [
  AGRICULTURE,
  PAYLOAD_LIFT,
  CLEANING,
  INSPECTION,
  SURVEYING,
  LOGISTICS,
  LIGHT_SHOW,
  EVTOL,
];

export function seedGoods(nextId: NextId, stores: Store[], brands: Brand[]): Goods[] {
  const toMachine = ({ brand, name, type, described }: Model, shop?: string) => ({
    ...described,
    id: nextId('goods'),
    store: findNamed(stores, shop),
    brand: findNamed(brands, brand),
    model: name,
    title: `${brand} ${name} ${type}`,
  });

  const machines = mix(MODELS).map((model): Machine => {
    const machine = toMachine(model, DEALERS.get(model.brand));
    return {
      ...machine,
      ...readPrice(model.price),
      kind: 'drone',
      title: `${machine.title} ${machine.points[0][0]}`,
      stock: model.stock,
      condition: [],
    };
  });

  const usedMachines = mixShops(USED_MACHINES).map(([shop, row]): Machine => {
    const [name, year, hours, cycles, price, state, history, repairs] = row;
    const machine = toMachine(findNamed(MODELS.flat(), name), shop);
    return {
      ...machine,
      ...readPrice(price),
      kind: 'second_hand',
      title: `${machine.title} ${year} 年款 ${state}`,
      stock: 1,
      look: { ...machine.look, wear: WEAR[state] },
      condition: [`飞行 ${hours} 小时`],
      points: [
        ['来历', history],
        ['修过什么', repairs],
        cycles
          ? ['电池', `带两块，充得多的那块 ${cycles} 次，来店里可以当面测容量。`]
          : ['动力', '可以在店里连续开机半小时，听声音、看温度。'],
      ],
      parameters: [
        ['出厂年份', `${year} 年`],
        ['累计飞行', `${hours} 小时`],
        ...(cycles ? [['电池循环', `${cycles} 次`] as const] : []),
        ...machine.parameters,
      ],
    };
  });

  const toGoods = <Kind>([shop, row]: readonly [string, GoodsRow<Kind>]) => {
    const [thing, paint, title, price, stock, parameters, ...points] = row;
    return {
      ...readPrice(price),
      id: nextId('goods'),
      store: findNamed(stores, shop),
      title,
      stock,
      look: { thing, color: PAINTS[paint] },
      points: points.map((point) => cutAt(point, '：')),
      parameters: parameters.split('；').map((parameter) => cutAt(parameter, ' ')),
    };
  };

  const parts = mixShops(SPARE_PARTS).map((row): Part => ({ ...toGoods(row), kind: 'spare_part' }));

  const courses = mixShops(mapValues(SCHOOLS, (school) => school.courses)).map(
    ([school, row]): Course => {
      const [usageRule, refundRule] = SCHOOLS[school].rules;
      return {
        ...toGoods([school, row.goods]),
        kind: 'school',
        plan: row.plan.map((part) => cutAt(part, '：')),
        fee: row.fee,
        extra: row.extra,
        video: row.video && `clips/${row.video}.mp4`,
        usageRule,
        refundRule,
      };
    },
  );

  const farmGoods = mixShops(FARM_GOODS).map(
    (row): FarmGoods => ({ ...toGoods(row), kind: 'agricultural' }),
  );

  const repairs = mixShops(mapValues(REPAIRS, (shop) => shop.repairs)).map(
    ([shop, row]): Repair => ({
      ...toGoods([shop, row]),
      kind: 'repair',
      visit: cutAt(REPAIRS[shop].visit, '：'),
    }),
  );

  return [...machines, ...usedMachines, ...parts, ...courses, ...farmGoods, ...repairs];
}

function findNamed<Row extends { name: string }>(rows: readonly Row[], name?: string): Row {
  const found = rows.find((row) => row.name === name);
  if (!found) throw new Error(`Nothing is called ${name}`);
  return found;
}

function cutAt(text: string, mark: string) {
  const place = text.indexOf(mark);
  return [text.slice(0, place), text.slice(place + 1)] as const;
}

/** One list of several, each spread evenly over it. */
const mix = <Row>(lists: readonly (readonly Row[])[]): Row[] =>
  lists
    .flatMap((list) => list.map((row, index) => ({ row, place: (index + 0.5) / list.length })))
    .sort((one, other) => one.place - other.place)
    .map(({ row }) => row);

const mapValues = <Value, Result>(record: Record<string, Value>, map: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));

const mixShops = <Row>(shops: Record<string, Row[]>) =>
  mix(Object.entries(shops).map(([shop, rows]) => rows.map((row) => [shop, row] as const)));
