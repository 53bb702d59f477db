/*
 * Draws solar panels in two views, as whole tables from afar and as single panels from close by,
 * both made of plots along the rows of ./ground.
 */
import { drawLand, plot, repeat } from './ground';

/** Tables of panels, one behind the other. */
const TABLES = [
  [212, 221],
  [230, 244],
  [256, 277],
  [292, 323],
]
  .map(([far, near]) => {
    const height = near - far;
    const panels = repeat(20, (index) => plot(index - 10, index - 9, far, near));
    return `<path fill="#6F8560" d="M0 ${near}h480v${height / 3}H0z"/>
<path fill="#34536F" stroke="#9DB4C6" stroke-width="1.5" d="${panels}M0 ${far + height / 2}h480"/>`;
  })
  .join('');

/** Panels of a single table from close by, `from` a row on. */
const drawPanels = (from: number, draw: (left: number, far: number, near: number) => string) =>
  [
    [208, 228],
    [232, 260],
    [264, 302],
    [306, 358],
  ]
    .map(([far, near]) => repeat(5, (index) => draw(from + index * 2, far, near)))
    .join('');

/**
 * Clean panels take rows -10 to 0 and dusty ones 0 to 10, so they meet in the middle of the
 * picture. Each is two rows wide less 0.06 a side.
 */
const CLEAN = drawPanels(-10, (left, far, near) => plot(left + 0.06, left + 1.94, far, near));
/**
 * The lean moves the far end to 0.9 and 1.4, so the slanting glint stays within its panel.
 */
const GLINTS = drawPanels(-10, (left, far, near) => plot(left + 0.3, left + 0.8, far, near, 0.6));
const DUSTY = drawPanels(0, (left, far, near) => plot(left + 0.06, left + 1.94, far, near));

export const SOLAR_SCENES = {
  solarPlant: drawLand({ sky: '#E6EAE6', hills: '#B5C2B3', soil: '#91A57F' }) + TABLES,
  panels: `${drawLand({ sky: '#E6EAE6', hills: '#B5C2B3', soil: '#D5DDE2' })}
<path fill="#35678F" d="${CLEAN}"/><path fill="#7FA9C6" d="${GLINTS}"/><path fill="#8C9290" d="${DUSTY}"/>`,
};
