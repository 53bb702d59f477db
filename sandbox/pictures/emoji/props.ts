/*
 * Makes small props for the faces and characters. Some take their place as arguments, while paddle
 * is drawn around its own zero point for the caller to put.
 */
import { BLUE, dot, fill, GOLD, GOLD_SHADE, line, ORANGE, put, WHITE } from './shapes';

type Spot = readonly [x: number, y: number];

const COIN =
  dot(GOLD_SHADE, 1, 1, 8) +
  dot(GOLD, 0, 0, 8) +
  line('#A9611A', 'M-3-4l3 3.5 3-3.5M0 0v4.5M-3 1h6', 1.8);

/**
 * The first coin is drawn and the others reuse it by id. The id sits on the moved group, so a copy
 * needs just the difference: from 12 46 to 78 46 that is x 66, y 0. A second call in one picture
 * would repeat the id.
 */
export const coins = (first: Spot, ...others: Spot[]) => {
  const copies = others.map(
    ([x, y]) => `<use href="#coin" x="${x - first[0]}" y="${y - first[1]}"/>`,
  );
  return `<g id="coin" transform="translate(${first})">${COIN}</g>${copies.join('')}`;
};

export const sparkle = (x: number, y: number, scale = 1) =>
  put(fill(GOLD, 'M0-7l1.8 5.2L7 0 1.8 1.8 0 7l-1.8-5.2L-7 0l5.2-1.8z'), x, y, scale);

export const question = (x: number, y: number, scale = 1, degrees = 0) =>
  put(line(BLUE, 'M-5-4c0-8 11-8 11 0C6 0 .5 0 .5 4.5M.5 10v.1', 4), x, y, scale, degrees);

export const snore = (x: number, y: number) =>
  line(BLUE, `M${x} ${y}h7l-7 8h7M${x + 10} ${y - 9}h5l-5 6h5`, 2.6);

export const waving = (x: number, y: number, degrees = 0) =>
  put(line(ORANGE, 'M8-5q3 5 0 10M12.5-7.5q5 7.5 0 15', 2.2), x, y, 1, degrees);

export const strawHat = (x: number, y: number, scale = 1, degrees = 0) =>
  put(
    fill(GOLD_SHADE, 'M-26 3C-16-4 16-4 26 3 16 9-16 9-26 3z') +
      fill(GOLD, 'M-13 1c0-16 26-16 26 0-8 3-18 3-26 0z') +
      fill(ORANGE, 'M-13.3-3c8 3 18 3 26.6 0V1.5c-8 3-18 3-26.6 0z'),
    x,
    y,
    scale,
    degrees,
  );

export const paddle = (color: string, sign: string) =>
  line('#B97B45', 'M0 12v16', 4) + dot(color, 0, 0, 14) + line(WHITE, sign, 4.6);
