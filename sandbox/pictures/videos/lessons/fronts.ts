/*
 * Draws two animated weather lessons as SVG text, one for a cold front and one for a warm front.
 * In both, the time alone sets where the front meets the ground, and the cold air and the arrows
 * are placed from that foot, as are the storm cloud and rain of the cold front. Layers go from
 * back to front: sky, cold air, arrows, weather, land, labels. The captions above come from teach.
 */
import { drawTitle } from '../../covers/title';
import { repeat } from '../../scenes/ground';
import { outline } from '../depth';
import { ease, fade, move, sway } from '../motion';
import { BLUE, drawArrow, INK, ORANGE, teach } from './lesson';

const GROUND = 206;
const SKY = `<path fill="#F6E7D3" d="M0 0h480v${GROUND}H0z"/>`;
const LAND = `<path fill="#8FAF74" d="M0 ${GROUND}h480v30H0z"/>`;

/**
 * The fall wraps after GROUND - top - 10, so a streak 9 high ends just above the land: from 114 it
 * covers 82 and starts again. The step of 37 keeps neighbours from falling in line.
 */
const drawRain = (time: number, from: number, to: number, top: number) =>
  `<path stroke="${BLUE}" stroke-width="2" stroke-linecap="round" d="${repeat(
    Math.round((to - from) / 11),
    (index) => {
      const fall = (time * 90 + index * 37) % (GROUND - top - 10);
      return `M${(from + index * 11).toFixed(1)} ${(top + fall).toFixed(1)}l-3 9`;
    },
  )}"/>`;

const TOWER =
  '<path fill="#7E8A97" d="M-50 40q-22-2-20-20 2-14 18-14-6-20 10-26-4-20 14-24 0-18 22-18 24 0 26 18 20 4 14 24 18 6 12 26 18 2 18 16 0 16-20 18z"/><path fill="#A8B2BC" d="M-38 6q-2-14 10-20-2-18 14-20 2-14 18-14 18 0 20 12-20-2-26 14-18 2-18 18-14 0-18 10z"/>';

/** Cold air is heavy and pushes itself below the warm air. */
export const coldFront = teach({
  seconds: 13,
  captions: [
    [0, '冷空气重，像楔子一样插到暖空气下面'],
    [4.5, '暖空气被迫急速抬升，生成积雨云'],
    [9, '锋面附近有雷雨、大风，不能起飞'],
  ],
  draw(time) {
    const foot = 190 + 11 * time;
    // Runs from the ground to beyond the top of the picture. The power above 1 makes it steep at
    // the foot and flatter higher up: the first step goes back 5.2 for 8.5 of height, the last
    // about 22.
    const edge = Array.from({ length: 27 }, (_, index): [number, number] => [
      foot - 2.6 * index ** 1.35 * 2,
      GROUND - index * 8.5,
    ]);
    // Full at 6.5 seconds, before the rain starts at 7 inside the same fade.
    const grown = ease((time - 3) / 3.5);
    // Three arrows, a third of a cycle apart. Fading over the first and last fifth hides the jump
    // back when part wraps.
    const rises = repeat(3, (index) => {
      const part = (time * 0.45 + index / 3) % 1;
      return fade(
        Math.min(1, 5 * part, 5 - 5 * part),
        drawArrow(foot + 52 - part * 36, GROUND - 26 - part * 74, -10, -34, ORANGE),
      );
    });
    const flash = time > 9 && (time * 1.7) % 1 < 0.16;
    return `${SKY}<path fill="#BCD3E2" d="${outline(edge)}H-20V${GROUND}z"/><path fill="none" stroke="${BLUE}" stroke-width="4" d="${outline(edge)}"/>${rises}${fade(grown, `${time > 7 ? drawRain(time, foot - 44, foot + 30, 114) : ''}${move(foot - 6, 86, TOWER, 0.4 + 0.42 * grown)}`)}${flash ? `<path fill="#F0C35A" d="M${foot - 4} 118l-16 34h12l-8 30 26-42h-13l10-22z"/>` : ''}${LAND}
${drawTitle('冷空气', 62, 150, 19, BLUE)}${drawArrow(34, 170, 62, 0, BLUE)}${drawTitle('暖空气', 424, 150, 19, ORANGE)}`;
  },
  sounds: { wind: 0.6, water: 0.2 },
});

/**
 * The order counts, from the lowest to the highest: warmFront takes delay, opacity and label
 * colour from the index. The last appears at 4.5 seconds, the middle one at 5.6 and the first at
 * 6.7.
 */
const SHEETS = [
  { x: 156, y: 118, name: '雨层云', wide: 84, high: 19 },
  { x: 262, y: 70, name: '高层云', wide: 70, high: 13 },
  { x: 396, y: 26, name: '卷层云', wide: 62, high: 8 },
];

/** Warm air slides up over the cold air that gives way. */
export const warmFront = teach({
  seconds: 13,
  captions: [
    [0, '暖空气轻，沿着冷空气缓缓爬升'],
    [4.5, '坡度平缓，前方先来高云，再来低云'],
    [9, '雨连绵不断，云底低、能见度差'],
  ],
  draw(time) {
    const foot = 34 + 3 * time;
    // Only the foot and the bend move; the upper end stays at 500, beyond the right edge.
    const slope = `M${foot} ${GROUND}Q${foot + 160} 150 500 40`;
    const glides = repeat(3, (index) => {
      const part = (time * 0.22 + index / 3) % 1;
      return fade(
        Math.min(1, 6 * part, 6 - 6 * part),
        drawArrow(foot + 30 + part * 300, 160 - part * 112, 38, -14, ORANGE),
      );
    });
    // The highest clouds come first.
    const clouds = SHEETS.map(({ x, y, name, wide, high }, index) =>
      fade(
        ease((time - 4.5 - (2 - index) * 1.1) / 1),
        `<ellipse cx="${x + sway(time / 13, 1, 3)}" cy="${y}" rx="${wide}" ry="${high}" fill="#7E8A97" fill-opacity="${0.95 - index * 0.22}"/>${drawTitle(name, x, y + 5, 14, index === 2 ? INK : '#FFF')}`,
      ),
    );
    return `${SKY}<path fill="#BCD3E2" d="${slope}V${GROUND}z"/><path fill="none" stroke="${ORANGE}" stroke-width="4" d="${slope}"/>${glides}${time > 8.6 ? drawRain(time, 96, 232, 136) : ''}${clouds.join('')}${LAND}
${drawTitle('暖空气', 44, 60, 19, ORANGE)}${drawTitle('冷空气', 394, 178, 19, BLUE)}`;
  },
  sounds: { wind: 0.3, water: 0.3 },
});
