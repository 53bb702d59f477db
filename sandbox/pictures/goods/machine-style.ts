import { createHash } from 'node:crypto';
import type { Machine } from '../../world/goods/goods';
import type { MachineLook } from '../../world/goods/looks';
import { drawMark } from './brand-logos';
import { mix } from './colors';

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
  /** The brand's mark and the model's name, from their left end at 0. */
  drawLabel: (color: string) => string;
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
    drawLabel: (color) =>
      `${brand.colors ? `<g transform="translate(6) scale(.5)">${drawMark(brand, color)}</g>` : ''}<text x="${brand.colors ? 15 : 0}" y="4" fill="${color}" font-family="Arial, sans-serif" font-size="11" font-weight="700">${model}</text>`,
  };
}

const roll = (name: string) => [...createHash('md5').update(name).digest()];
