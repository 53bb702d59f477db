import type { Goods } from '../../world/goods/goods';
import { drawMachine } from './machines/draw-machine';
import { drawPart } from './parts/draw-part';
import { frame, STUDIO, type View } from './studio';
import { print } from './type-setting';

export function drawGoods(goods: Goods, view: View): string {
  if (goods.kind === 'spare_part') return drawPart(goods, view);
  if (goods.kind === 'school' || goods.kind === 'agricultural') {
    return frame(view, STUDIO + print(goods.title, 200, 30, 360, goods.look.color, 200));
  }
  return drawMachine(goods, view);
}
