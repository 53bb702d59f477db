/*
 * Sends goods to the drawing function for their kind and hands back the string it makes. Four
 * kinds are tested by name and whatever is left goes to drawMachine, so another kind needs its own
 * test above that.
 */
import type { Goods } from '../../world/goods/goods';
import { drawCourse } from './courses/draw-course';
import { drawFarmGoods } from './farm/draw-farm-goods';
import { drawMachine } from './machines/draw-machine';
import { drawPart } from './parts/draw-part';
import { drawRepair } from './repairs/draw-repair';
import type { View } from './studio';

export function drawGoods(goods: Goods, view: View): string {
  if (goods.kind === 'spare_part') return drawPart(goods, view);
  if (goods.kind === 'repair') return drawRepair(goods, view);
  if (goods.kind === 'school') return drawCourse(goods, view);
  if (goods.kind === 'agricultural') return drawFarmGoods(goods, view);
  return drawMachine(goods, view);
}
