import type { BrandName } from '../brands';
import type { Goods, Machine } from '../goods';
import type { MachineLook } from '../looks';
import { PAINTS, type Paint } from '../paints';

/** Yuan. */
export type Price = number | `${number}起` | `${number}万起` | '面议';

/** What all machines of a model have in common, whoever sells them and however old they are. */
type Described = Pick<Machine, 'scenarios' | 'figures' | 'look' | 'parameters' | 'points'>;

export interface Model {
  brand: BrandName;
  /** No two brands have the same. */
  name: string;
  /** Such as 植保无人机. */
  type: string;
  price: Price;
  stock: number;
  described: Described;
}

/** A model of one trade; `Own` are the figures that count there. */
export type ModelRow<Own> = readonly [
  brand: BrandName,
  name: string,
  price: Price,
  stock: number,
  /** "4×2" has a second rotor below each of the four. */
  rotors: 4 | 6 | 8 | '4×2' | '6×2',
  frame: MachineLook['frame'],
  body: Paint,
  detail: Paint,
  own: Own,
  /** What it alone can do; the title ends with this. */
  title: string,
  line: string,
];

interface Trade<Own> {
  type: string;
  describe: (own: Own) => Omit<Described, 'look'> & Pick<MachineLook, 'load'>;
}

export const modelsOf = <Own>(
  { type, describe }: Trade<Own>,
  rows: readonly ModelRow<Own>[],
): Model[] =>
  rows.map(([brand, name, price, stock, rotors, frame, body, detail, own, title, line]) => {
    const { load, points, ...described } = describe(own);
    const look = {
      ...readRotors(rotors),
      frame,
      load,
      colors: [PAINTS[body], PAINTS[detail]] as const,
    };
    return {
      brand,
      name,
      type,
      price,
      stock,
      described: { ...described, look, points: [[title, line], ...points] },
    };
  });

function readRotors(rotors: ModelRow<unknown>[4]): Pick<MachineLook, 'rotors' | 'isCoaxial'> {
  if (rotors === '4×2') return { rotors: 4, isCoaxial: true };
  if (rotors === '6×2') return { rotors: 6, isCoaxial: true };
  return { rotors };
}

export function readPrice(price: Price): Pick<Goods, 'price' | 'isNegotiable' | 'priceText'> {
  const isNegotiable = price === '面议';
  const unit = String(price).includes('万') ? 10_000 : 1;
  const yuan = isNegotiable ? 0 : Number.parseFloat(String(price)) * unit;
  const priceText = typeof price === 'string' && !isNegotiable ? `¥${price}` : '';
  return { price: Math.round(yuan * 100), isNegotiable, priceText };
}
