/*
 * Makes the workbench backdrop as SVG text and two small solids to go with it, a screwdriver and
 * some nuts. The backdrop is one string with the tool wall set into it; the solids are lists of
 * parts shifted into place by move.
 */
import { lying, STEEL } from './parts/details';
import { move, rod, type Thing } from './parts/solids';

/**
 * The dashes are 0 long, so the holes of the board show only through their round caps, a dot every
 * 20 units.
 */
const TOOLS = `<path fill="#CFC3B0" d="M30 14h420v146H30z"/><path stroke="#B9AB95" stroke-width="4" stroke-linecap="round" stroke-dasharray="0 20" d="M45 44h400M45 64h400M45 84h400M45 104h400M45 124h400M45 144h400"/>
<g fill="none" stroke-linecap="round"><path stroke="#5F636A" stroke-width="9" d="M84 70v66"/><circle cx="84" cy="58" r="11" stroke="#5F636A" stroke-width="7"/><path stroke="#8C949F" stroke-width="6" d="M128 96v40"/><path stroke="#C9652A" stroke-width="13" d="M128 58v30"/>
<path stroke="#8C949F" stroke-width="6" d="M160 96v30"/><path stroke="#3E7C74" stroke-width="13" d="M160 58v30"/><path stroke="#8F6238" stroke-width="9" d="M396 66v72"/><path stroke="#3A3E47" stroke-width="18" stroke-linecap="butt" d="M370 60h52"/></g>`;

export const SCREWDRIVER: Thing = [
  ...move(lying('right', 9, 60, '#C9652A'), 0, 9),
  ...move(lying('right', 3, 60, STEEL), 60, 9),
];
/**
 * The nuts get first offsets of 0, 20 and 40, and index % 2 shifts the middle one by 14.
 */
export const NUTS: Thing = [0, 1, 2].flatMap((index) =>
  move(rod(7, 6, STEEL, 1, '<circle r="3.5" fill="#3A3E47"/>'), index * 20, 0, (index % 2) * 14),
);

/** Where parts are shown and repairs are done. */
export const WORKBENCH = `<path fill="#E4DDD2" d="M0 0h480v360H0z"/>${TOOLS}<path fill="#C99F6E" d="M0 176h480v152H0z"/><path fill="#B98A58" d="M0 206h480v3H0zM0 254h480v3H0z"/><path fill="#8F6238" d="M0 328h480v32H0z"/>`;
