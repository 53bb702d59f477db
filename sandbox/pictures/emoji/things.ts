/*
 * Draws objects, weather and food as SVG text in a space of 40 by 40, without the surrounding svg
 * element. The drawings are made once when the module loads and stay plain strings. A darker shape
 * over part of a lighter one often gives depth, and since later shapes cover earlier ones, the
 * order of the joined parts matters.
 */
import {
  BLUE,
  dot,
  fill,
  GOLD,
  GOLD_SHADE,
  GREEN,
  GREEN_SHADE,
  INK,
  line,
  NIGHT,
  ORANGE,
  ORANGE_SHADE,
  put,
  RED,
  RED_SHADE,
  ROSE,
  STEEL,
  WHITE,
} from './shapes';

const CLOUD = 'M11 33a8.5 8.5 0 0 1-1-17 11 11 0 0 1 21-1.5A9.3 9.3 0 0 1 30 33z';
/**
 * The shade repeats the outline's right arc from 31 14.5 to 30 33, so that both edges meet; a
 * change to that arc in CLOUD needs the same change here. The outline's place is fixed, so callers
 * move the result with put.
 */
const cloud = (color: string, shade: string) =>
  fill(color, CLOUD) +
  fill(shade, 'M31 14.5A9.3 9.3 0 0 1 30 33H11c-3 0-5.5-1.5-7-4 10 2 26 2 27-14.5z');

/**
 * Three pairs of grains climb the stem 7.2 apart, with their lower ends at 30, 22.8 and 15.6. A
 * pair reaches 11.5 up, so it shares 4.3 of height with the next one. The gap of 2.4 between left
 * and right lets the stem show.
 */
const KERNELS = [0, 1, 2]
  .map((row) =>
    put(
      fill(GOLD, 'M-1.2 0C-10-1-11.5-7-10-11.5-4.5-10-1.2-6-1.2 0z') +
        fill(GOLD_SHADE, 'M1.2 0C10-1 11.5-7 10-11.5 4.5-10 1.2-6 1.2 0z'),
      20,
      30 - row * 7.2,
    ),
  )
  .join('');

const CLAY = '#B5623A';
const CLAY_SHADE = '#8A4324';

/**
 * Five petals of radius 5.8 stand about 7.2 from the middle at 20 13.7, so neighbours overlap and
 * the golden dot covers the place where they meet. The petals come after the stem to hide its top.
 * The drone's thanks pose holds this flower too, so a change here shows in both.
 */
export const FLOWER =
  line(GREEN, 'M20 20v17') +
  fill(GREEN, 'M20 35c0-6 4-9 11-9 0 6-4 9-11 9zM20 37c0-5-3-8-10-8 0 5 4 8 10 8z') +
  dot(ROSE, 20, 6.5, 5.8) +
  dot(ROSE, 13, 11.5, 5.8) +
  dot(ROSE, 27, 11.5, 5.8) +
  dot(ROSE, 15.7, 19.5, 5.8) +
  dot('#D0566A', 24.3, 19.5, 5.8) +
  dot(GOLD, 20, 13.7, 4);

/**
 * The keys become file names. Rain and thunder move the cloud up by 7, which lifts its flat bottom
 * from 33 to 26, above the raindrops that start at 30. Shapes inside one another make rims: the
 * clock's dots of radius 15 and 11 leave a ring of 4. In star, the darker half repeats the right
 * side of the outline, so both paths must change together.
 */
export const THINGS: Readonly<Record<string, string>> = {
  heart:
    fill(RED, 'M20 36C-2 22 1 5 11.5 5c4 0 7 2 8.5 5.5C21.5 7 24.5 5 28.5 5 39 5 42 22 20 36z') +
    fill(RED_SHADE, 'M33 6.5C40 11 39 24 20 36c-4-2.5-7-5-9.5-7.5C25 28 34 20 33 6.5z') +
    line('#F5A3A0', 'M8 15c0-2.5 1-4 3-4.5'),
  'broken-heart':
    fill(RED, 'M17 34C-3 21 0 5 10.5 5c3 0 5.5 1 7 3.5l-4 8 7 5-5 6z') +
    fill(RED_SHADE, 'M21.5 35.5C43 22 40 5.5 30 5c-3.5 0-6.5 1.5-8 4l-3.5 6.5 7 5-5.5 7z'),
  flower: FLOWER,
  wheat:
    line(GREEN, 'M20 38V14') + KERNELS + fill(GOLD, 'M20 13c-5.5-4-4.5-9 0-13 4.5 4 5.5 9 0 13z'),
  sun:
    dot(GOLD, 20, 20, 10) +
    fill(GOLD_SHADE, 'M25 11.3A10 10 0 1 1 11.5 25.3C20 28 27 22 25 11.3z') +
    line(
      ORANGE,
      'M20 3v2.5M20 34.5V37M3 20h2.5M34.5 20H37M8 8l1.8 1.8M30.2 30.2L32 32M8 32l1.8-1.8M30.2 9.8L32 8',
      3.4,
    ),
  cloud: dot(GOLD, 28, 12, 8.5) + put(cloud('#C3D6EA', '#9DB8D4'), 0, 3),
  rain:
    put(cloud('#9DB2CA', '#7C95B2'), 0, -7) + line(BLUE, 'M12 30l-2 6M21 30l-2 6M30 30l-2 6', 3.4),
  wind: line(
    '#7FA3C7',
    'M3 14h21c7 0 6-9 0-9-3 0-4.5 2-4 4M3 21h28c8 0 7 11 0 11-3.5 0-5-2.5-4-5M3 28h14c5 0 5 8 0 8',
    3.6,
  ),
  thunder:
    put(cloud('#6B7789', '#515C6D'), 0, -7) + fill(GOLD, 'M22 18L11 30h6.5L14 40l13-14h-7l5-8z'),
  drone:
    line(NIGHT, 'M7 13l9 6M33 13l-9 6M13 36l3-9M27 36l-3-9', 3.4) +
    line(STEEL, 'M2 10.5h12M26 10.5h12', 4) +
    fill(ORANGE, 'M9 21.5C9 16 13 13 20 13s11 3 11 8.5S27 31 20 31 9 27 9 21.5z') +
    dot(NIGHT, 20, 22, 5) +
    dot(WHITE, 18.5, 20.5, 1.6),
  battery:
    fill(NIGHT, 'M14 3h12v5H14z') +
    fill(GREEN, 'M12 6h16a4 4 0 0 1 4 4v24a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4V10a4 4 0 0 1 4-4z') +
    fill(GREEN_SHADE, 'M26 6h2a4 4 0 0 1 4 4v24a4 4 0 0 1-4 4h-2z') +
    fill(WHITE, 'M22 11L12 24h7l-2 10 11-14h-7z'),
  meal:
    line(INK, 'M25 14L36 2M29 15L39 6', 2.4) +
    fill('#F3EEE4', 'M6 21c0-6 3-6 5-9 4-3 6-1 9-2 5 0 6 2 9 4 3 1 5 4 5 7z') +
    line('#D6CBB8', 'M13 16h1M20 14h1M26 18h1M18 18h1', 2) +
    fill(ORANGE, 'M3 20h34c0 8-4 13-9 15v3H12v-3C7 33 3 28 3 20z') +
    fill(ORANGE_SHADE, 'M30 20h7c0 8-4 13-9 15v3h-6c6-4 8-10 8-18z'),
  tea:
    line(STEEL, 'M5 11c-3-3 3-5 0-8', 2.6) +
    line(CLAY_SHADE, 'M29 20c10-4 11 13 0 12', 3.4) +
    fill(
      CLAY,
      'M13 32C5 30 7 21 1 17l5-2c5 2 5 5 9 6zM20 15c8 0 12 5 12 11s-4 11-12 11S8 32 8 26s4-11 12-11z',
    ) +
    fill(CLAY_SHADE, 'M27 17c3 2 5 5 5 9 0 6-4 11-12 11-3 0-5-.5-7-2 9 0 17-7 14-18z') +
    line(CLAY_SHADE, 'M13 17.5c4 2 10 2 14 0', 2) +
    dot(CLAY_SHADE, 20, 12, 3),
  watermelon:
    fill(GREEN, 'M2 11h36c0 13-7 23-18 23S2 24 2 11z') +
    fill('#DDEFD0', 'M5 11h30c0 11-6 19.5-15 19.5S5 22 5 11z') +
    fill('#E9505A', 'M7.5 11h25c0 9.5-5 17-12.5 17S7.5 20.5 7.5 11z') +
    line(INK, 'M14 16v1M20 21v1M26 16v1M20 14.5v.5', 2.8),
  gift:
    fill(ORANGE, 'M5 18h30v19H5z') +
    fill(ORANGE_SHADE, 'M28 18h7v19h-7z') +
    fill('#DB7B40', 'M3 12h34v7H3z') +
    fill(GOLD, 'M17 12h6v25h-6z') +
    line(GOLD, 'M20 11C16 1 7 3 9 7.5c1 3 6 3.5 11 3.5 5 0 10-.5 11-3.5C33 3 24 1 20 11z', 3),
  cake:
    line(GOLD, 'M20 3v1.5', 4) +
    line(BLUE, 'M20 8v6', 3.4) +
    fill('#F6D9A8', 'M5 18h30v18H5z') +
    fill('#E0B173', 'M28 18h7v18h-7z') +
    fill(
      ROSE,
      'M5 18c0-3 2-5 5-5h20c3 0 5 2 5 5v5c-2.5 4-5 4-7.5 0-2.5 4-5 4-7.5 0-2.5 4-5 4-7.5 0-2.5 4-5 4-7.5 0z',
    ) +
    line(ORANGE, 'M3 37h34'),
  fire:
    fill(
      '#E4572E',
      'M21 2c1 7 12 12 12 23 0 8-6 13-13 13S7 33 7 25c0-6 4-9 5-14 3 1 4 3 4.5 5.5C20 13 21.5 8 21 2z',
    ) + fill(GOLD, 'M20.5 19c1 5 6 6 6 11.5 0 4.5-3 7.5-6.5 7.5s-6.5-3-6.5-7c0-4 5-6 7-12z'),
  star:
    fill(GOLD, 'M20 2.5l5.3 11.2 12.2 1.6-9 8.5 2.3 12.2L20 30l-10.8 6 2.3-12.2-9-8.5 12.2-1.6z') +
    fill(GOLD_SHADE, 'M20 2.5l5.3 11.2 12.2 1.6-9 8.5 2.3 12.2L20 30z'),
  clock:
    line(INK, 'M11 33l-3 4M29 33l3 4', 3.6) +
    line(ORANGE, 'M5 11l6-6M35 11l-6-6', 6) +
    dot(ORANGE, 20, 21.5, 15) +
    dot('#FFF8EC', 20, 21.5, 11) +
    line(INK, 'M20 14.5v7.5l5 3'),
  'red-packet':
    fill(RED, 'M10 2h20a3 3 0 0 1 3 3v30a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z') +
    fill(RED_SHADE, 'M7 5a3 3 0 0 1 3-3h20a3 3 0 0 1 3 3v8c-8 6-18 6-26 0z') +
    dot(GOLD, 20, 18, 6) +
    line(RED_SHADE, 'M17.5 15l2.5 3 2.5-3M20 18v3.5M17.8 18.8h4.4', 1.4),
};
