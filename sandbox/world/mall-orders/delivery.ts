import type { Goods } from '../goods/goods';
import type { FarmWare, PartKind } from '../goods/looks';

type Thing = PartKind | FarmWare;

/** No parcel may carry these. */
const FETCHED: Thing[] = ['battery', 'power-bank', 'cabinet', 'generator'];
/** The shop only sends these. */
const SENT: Thing[] = ['soil-kit', 'egg-cards'];
const BULKY: Thing[] = [
  'sack',
  'film',
  'trays',
  'tank',
  'spreader',
  'floats',
  'carrier',
  'landing-gear',
];

/** Ways to the buyer, 1 to an address and 2 at the shop, the usual one first; freight in fen. */
export function deliveryOf(goods: Goods): { types: (1 | 2)[]; freight: number } {
  if (goods.kind === 'school' || goods.kind === 'repair') return { types: [2], freight: 0 };
  if (!('thing' in goods.look)) return { types: [1, 2], freight: 18_000 };
  const { thing } = goods.look;
  if (FETCHED.includes(thing)) return { types: [2], freight: 0 };
  const freight = BULKY.includes(thing) ? 2000 : goods.price < 10_000 ? 600 : 0;
  return { types: SENT.includes(thing) ? [1] : [1, 2], freight };
}
