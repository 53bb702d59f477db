import type { BrandName } from '../brands';
import type { Goods, Machine } from '../goods';
import type { MachineLook } from '../looks';

/** A model of machine, whoever sells it and however old it is. */
export type Model = Pick<Machine, 'scenarios' | 'look' | 'figures' | 'points' | 'parameters'> & {
  brand: BrandName;
  /** No two brands have the same. */
  name: string;
  /** What it is and how large, for titles. */
  what: string;
  price: Price;
  stock: number;
};

/** Yuan. */
export type Price = number | `${number}起` | '面议';

const PAINTS = {
  white: '#ECE9E2',
  sand: '#D8CBB0',
  silver: '#B7BEC5',
  slate: '#5E6A76',
  graphite: '#3A3F47',
  navy: '#2E4460',
  blue: '#3F73A6',
  teal: '#37807A',
  green: '#4A8B5C',
  lime: '#9CB342',
  yellow: '#E0AE3A',
  orange: '#D8682B',
  red: '#B83F38',
};

type Paint = keyof typeof PAINTS;

/** A model of one trade: `Own` are the figures that count there. */
export type ModelRow<Own> = readonly [
  brand: BrandName,
  name: string,
  price: Price,
  stock: number,
  /** "4×2" has a second rotor below each. */
  rotors: 4 | 6 | 8 | '4×2' | '6×2',
  frame: MachineLook['frame'],
  body: Paint,
  detail: Paint,
  own: Own,
  /** What it alone can do. */
  title: string,
  line: string,
];

type Trade<Own> = (own: Own) => Pick<
  Model,
  'what' | 'scenarios' | 'figures' | 'points' | 'parameters'
> & {
  load: MachineLook['load'];
};

export const modelsOf = <Own>(rows: readonly ModelRow<Own>[], describe: Trade<Own>): Model[] =>
  rows.map(([brand, name, price, stock, rotors, frame, body, detail, own, title, line]) => {
    const { load, points, ...described } = describe(own);
    const isCoaxial = typeof rotors === 'string';
    const count = isCoaxial ? (Number.parseInt(rotors, 10) as 4 | 6) : rotors;
    const colors = [PAINTS[body], PAINTS[detail]] as const;
    return {
      ...described,
      brand,
      name,
      price,
      stock,
      look: { rotors: count, isCoaxial, frame, load, colors },
      points: [[title, line], ...points],
    };
  });

export function readPrice(price: Price): Pick<Goods, 'price' | 'isNegotiable' | 'priceText'> {
  const yuan = price === '面议' ? 0 : Number.parseFloat(String(price));
  return {
    price: Math.round(yuan * 100),
    isNegotiable: price === '面议',
    priceText: typeof price === 'string' && yuan ? `¥${price}` : '',
  };
}
