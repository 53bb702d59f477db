import type { Goods } from '../../world/goods/goods';
import { drawMachine } from './machines/draw-machine';
import { drawPart } from './parts/draw-part';
import type { View } from './studio';

export const drawGoods = (goods: Goods, view: View): string =>
  goods.kind === 'spare_part' ? drawPart(goods, view) : drawMachine(goods, view);
