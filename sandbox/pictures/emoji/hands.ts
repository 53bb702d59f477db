/*
 * Draws hand signs from thick outlined strokes, palms and cuffs in a space of 40 by 40. Where a
 * sign has a palm, its raised fingers come first so that the palm covers their lower ends, and
 * fingers that cross the palm come after it.
 */
import { GRAIN_EDGE, GRAIN_LIGHT, limb, line, NIGHT, ORANGE, put } from './shapes';

const cuff = (d: string, color = ORANGE) => line(color, d, 6);
const palm = (d: string) =>
  `<path fill="${GRAIN_LIGHT}" stroke="${GRAIN_EDGE}" stroke-width="1.2" d="${d}"/>`;
/**
 * Adds a copy mirrored around the middle: x becomes 40 - x, so a point at 9 also appears at 31.
 */
const both = (left: string) => `${left}<g transform="matrix(-1 0 0 1 40 0)">${left}</g>`;
/**
 * The thumb and the three strokes beside it share one limb, so their edges are painted before
 * their light parts and they merge into one mass. The fingers are separate limbs and keep their
 * edges.
 */
const THUMB =
  limb('M15 23L20 8M15 23v11M19 23v11M23 23v11', 6) +
  limb('M24 18.5h8', 4.2) +
  limb('M24 24h9', 4.2) +
  limb('M24 29.5h8', 4.2) +
  limb('M24 35h6', 4);

export const OPEN_HAND =
  limb('M13 22L8 10') +
  limb('M18 20L16 5') +
  limb('M24 20L25 5') +
  limb('M29 22L33 9') +
  limb('M29 30L37 23') +
  palm('M11 20c6-3 13-3 19 0 2 6 0 12-4 16H16c-4-4-6-10-5-16z') +
  cuff('M16 37h10');

/**
 * thumbs-down flips the same thumb by turning y into 41 - y.
 */
export const HANDS: Readonly<Record<string, string>> = {
  'thumbs-up': THUMB + cuff('M7 21v14'),
  'thumbs-down': `<g transform="matrix(1 0 0 -1 0 41)">${THUMB}${cuff('M7 21v14', NIGHT)}</g>`,
  ok:
    limb('M22 24L21 6') +
    limb('M26 25L30 8') +
    limb('M29 28L36 15') +
    palm('M14 24l16-1c2 5 0 10-3 13H16c-2-3-3-7-2-12z') +
    limb('M16 27C5 27 5 13 13 13c5 0 6 5 4 9') +
    cuff('M17 37h10'),
  victory:
    limb('M16 24L10 6') +
    limb('M23 24L29 6') +
    palm('M11 22c5-3 12-3 17 0 1 6 0 11-3 14H14c-3-3-4-8-3-14z') +
    limb('M26 24v4M14 28l8 1', 4) +
    cuff('M14 37h11'),
  clap:
    line(ORANGE, 'M20 2v5M11 3l2 5M29 3l-2 5', 2.8) +
    both(limb('M9 30L17 15', 8) + limb('M12 31l5-6', 4) + cuff('M4 31l7 5')),
  handshake:
    limb('M9 17L26 25', 9) +
    limb('M31 17L20 19', 9) +
    limb('M20 17l-7 8', 4) +
    limb('M24 19l-6 9', 4) +
    limb('M28 21l-5 9', 4) +
    cuff('M5 12v11') +
    cuff('M35 12v11', NIGHT),
  fist:
    line(ORANGE, 'M20 2v3M6 5l2.5 3M34 5l-2.5 3', 2.8) +
    put(
      limb('M12 14v8M18 12v9M24 12v9M30 14v8', 5) +
        palm('M10 20h22c0 7-2 12-5 15H15c-3-3-5-8-5-15z') +
        limb('M12 24h11', 5) +
        cuff('M15 37h12'),
      -1,
      0,
    ),
  pray: both(limb('M14 30L17.5 8', 6) + limb('M13 31l4-8', 4) + cuff('M8 35l7 2')),
  wave: put(OPEN_HAND, 4, 5, 0.86, 6) + line(ORANGE, 'M2 17c0-5 2-8 5-11M38 34c-1 2-3 4-5 5', 2.6),
};
