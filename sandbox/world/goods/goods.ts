import type { NextId } from '../ids';
import type { Store } from '../stores';
import type { MachineLook, PartLook } from './looks';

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
  /** What speaks for it, for its description and its long pictures. */
  points: (readonly [title: string, line: string])[];
  /** The most important ones first. */
  parameters: (readonly [label: string, value: string])[];
}

export interface Machine extends AnyGoods {
  kind: 'drone' | 'second_hand';
  brand: Brand;
  /** Keys of its uses, such as "agriculture". */
  scenarios: string[];
  look: MachineLook;
}

export interface Part extends AnyGoods {
  kind: 'spare_part';
  look: PartLook;
}

/** Whatever shops sell. */
export type Goods = Machine | Part;

/**
 * Keys of the pictures of goods: the square one for cards, four wide ones for the page, and long ones
 * with texts for the description.
 */
export const pictureKeys = ({ id }: Goods) => ({
  card: `goods/${id}.svg`,
  page: [1, 2, 3, 4].map((view) => `goods/${id}-${view}.svg`),
  description: [1, 2, 3].map((view) => `goods/${id}-text-${view}.svg`),
});

export const seedBrands = (_nextId: NextId): Brand[] => [];
export const seedGoods = (_nextId: NextId, _stores: Store[], _brands: Brand[]): Goods[] => [];
