import { createHash } from 'node:crypto';
import type { Brand, Machine } from '../../../world/goods/goods';
import type { MachineLook } from '../../../world/goods/looks';
import { drawMark } from '../brand-logos';
import { mix } from '../colors';

export const CARBON = '#33363D';
export const MUD = '#9A7C58';

/** How all pictures of one machine are drawn. */
export interface Style {
  look: MachineLook;
  /** Numbers from 0 to 255 that choose what the look leaves open, the same for all of a model. */
  dice: readonly number[];
  /** The same for what this one has been through. */
  marks: readonly number[];
  /** Of its load. */
  size: number;
  /** At work in its scene. */
  isFlying: boolean;
  /** Its rotors turn. */
  isHovering: boolean;
  /** The brand's mark and the model's name, with their middle at 0 and no wider than `room`. */
  drawLabel: (color: string, room: number) => string;
}

export function styleOf({ id, brand, model, look, figures }: Machine, isFlying: boolean): Style {
  const wear = look.wear ?? 0;
  const [body, detail] = look.colors.map((color) => mix(color, '#A9A39A', wear * 0.09));
  const amount = figures.tankVolume ?? figures.payloadWeight ?? 40;
  return {
    look: { ...look, colors: [body, detail] },
    dice: roll(`${brand.name} ${model}`),
    marks: roll(`${id}`),
    size: Math.min(1.14, Math.max(0.84, (amount / 40) ** 0.25)),
    isFlying,
    isHovering: isFlying || look.load === 'hook',
    drawLabel: (color, room) => drawLabel(brand, model, color, room),
  };
}

function drawLabel(brand: Brand, model: string, color: string, room: number) {
  const start = brand.colors ? 16 : 0;
  const letters = [...model].reduce((sum, letter) => sum + (letter < '\u3000' ? 6 : 11), 0);
  const scale = Math.min(1, room / (start + letters));
  const mark =
    brand.colors && `<g transform="translate(6) scale(.5)">${drawMark(brand, color)}</g>`;
  return `<g transform="scale(${scale.toFixed(2)}) translate(${-(start + letters) / 2})">${mark ?? ''}<text x="${start}" y="4" fill="${color}" font-size="11" font-weight="700">${model}</text></g>`;
}

const roll = (name: string) => [...createHash('md5').update(name).digest()];
