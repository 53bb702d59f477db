import { repeat } from '../../scenes/ground';
import { print } from '../type-setting';
import type { Point } from '../vectors';
import { box, move, rod, type Thing, turn } from './solids';

/** By what two parts of one kind differ. */
export interface Make {
  color: string;
  /** A model or a figure, printed on it. */
  label: string;
  form: 0 | 1 | 2;
}

/** The one of three sizes that goes with a form. */
export const sizeOf = <const Size>(form: Make['form'], ...sizes: readonly [Size, Size, Size]) =>
  sizes[form];

export const INK = '#2E333D';
export const STEEL = '#A3AAB4';
export const WHITE = '#E9E6DF';
export const BRASS = '#C99B45';

export const BOLT = '<path fill="#FFF" d="M5-22l-18 25H0l-5 19L13-4H1z"/>';

/** The type plate on a back. */
export const plate = (label: string, width = 80) =>
  `<g transform="scale(${width / 80})"><path fill="#D5D2CB" d="M-40-24h80v48h-80z"/>${print(label, -9, 11, 72, '#1C1D20')}
<path stroke="#1C1D20" stroke-width="2" d="M-33-2h40M-33 4h30M-33 10h36M-33 16h24"/><path stroke="#1C1D20" stroke-width="16" stroke-dasharray="1 1 2 1 1 2" d="M12 8h22"/></g>`;

export const slots = (count: number, width: number, gap = 8) =>
  `<path stroke="#0B0D12" stroke-opacity=".7" stroke-width="3.5" stroke-linecap="round" d="${repeat(count, (index) => `M${-width / 2} ${Math.round((index - (count - 1) / 2) * gap)}h${width}`)}"/>`;

/** Holes or screws around a middle. */
export const dots = (count: number, radius: number, size: number, color = '#0B0D12') =>
  `<g fill="${color}">${repeat(count, (index) => {
    const angle = ((index + 0.5) / count) * 2 * Math.PI;
    return `<circle cx="${(radius * Math.cos(angle)).toFixed(1)}" cy="${(radius * Math.sin(angle)).toFixed(1)}" r="${size}"/>`;
  })}</g>`;

/** Its middle lies on 0, its front looks to the right or ahead. */
export const lying = (
  direction: 'right' | 'ahead',
  radius: number,
  length: number,
  color: string,
  end = '',
  taper = 1,
): Thing =>
  turn(
    move(rod(radius, length, color, taper, end), 0, -length / 2),
    direction === 'right' ? 'z' : 'x',
    direction === 'right' ? -90 : 90,
  );

export const both = (draw: (side: 1 | -1) => Thing): Thing => [...draw(-1), ...draw(1)];

/** A point of a curve from `from` to `to` that hangs towards `by`. */
export const bend = (from: Point, by: Point, to: Point): Point[] =>
  Array.from({ length: 11 }, (_, index) => {
    const part = index / 10;
    const at = (axis: 0 | 1 | 2) =>
      (1 - part) ** 2 * from[axis] + 2 * part * (1 - part) * by[axis] + part ** 2 * to[axis];
    return [at(0), at(1), at(2)];
  });

/** With a figure, if there is one; stands on 0 and looks ahead. */
export const sticker = (label: string, width: number): Thing => {
  if (!label) return [];
  const front = print(label, width * 0.1, width * 0.32, width - 6, '#1C1D20');
  return box([width, width * 0.55, 2], '#F8F4EC', { front }, 1);
};
