/*
 * Draws a tall wall in perspective, either half washed or down at its foot. Places on it are given
 * as an x and a floor, which onWall turns into points; area joins four of them, and drawFloors
 * fills a stretch of floors with wall and panes. Floor 0 lies level at 170, and higher floors have
 * negative numbers.
 */
import { repeat } from './ground';

/** Edges of the columns of a wall that runs away to the left, and how high a storey is there. */
const COLUMNS = [232, 262, 298, 342, 396, 462, 542];
/**
 * From 24 at the far edge to 55 at 542. It grows evenly with x, so the line between two floors is
 * straight.
 */
const storey = (x: number) => 24 + (x - 232) * 0.1;
const onWall = (x: number, floor: number) => `${x} ${(170 + floor * storey(x)).toFixed(1)}`;

const area = (left: number, right: number, top: number, bottom: number) =>
  `M${onWall(left, top)}L${onWall(right, top)}L${onWall(right, bottom)}L${onWall(left, bottom)}z`;

interface Wall {
  sky: string;
  /** Colours when clean and when dirty. */
  wall: readonly [string, string];
  /**
   * In the same order as wall, since one state picks from both.
   */
  panes: readonly [string, string];
  /** Which part of its place a pane leaves free on each side. */
  gap: number;
}

const GLASS: Wall = {
  sky: '#E3E8EB',
  wall: ['#EEF3F4', '#5F7280'],
  panes: ['#8FBBD0', '#7B909C'],
  gap: 0.05,
};
const STONE: Wall = {
  sky: '#EFE6DB',
  wall: ['#E9D3B8', '#B69D82'],
  panes: ['#5F7686', '#5E666A'],
  gap: 0.25,
};

function drawFloors({ wall, panes, gap }: Wall, from: number, to: number, state: 0 | 1) {
  const windows = repeat(to - from, (index) =>
    repeat(COLUMNS.length - 1, (column) => {
      const [left, right] = COLUMNS.slice(column);
      // In stone the last column, 462 to 542, gives up 20 on each side and gets a pane from 482 to
      // 522.
      const side = (right - left) * gap;
      return area(left + side, right - side, from + index + gap, from + index + 1 - gap);
    }),
  );
  return `<path fill="${wall[state]}" d="${area(232, 542, from, to)}"/><path fill="${panes[state]}" d="${windows}"/>`;
}

const drawCity = ({ sky }: Wall) => `<path fill="${sky}" d="M0 0h480v360H0z"/>
<path fill="#C6CFD7" d="M0 236h58v-48h66v70h44v-34h70v136H0z"/><path fill="#B3BEC8" d="M30 266h50v-30h60v50h40v74H30z"/>`;

const GLINTS =
  '<path fill="#FFF" fill-opacity=".3" d="M300 0h44L262 170h-30v-29zM420 0h22l-82 170h-22z"/>';
const FOAM =
  '<path fill="#FFF" d="M232 170h248v18q-14 16-26 2-12 22-26 2-14 18-26 0-12 24-26 0-12 16-24-2-12 20-24 0-12 16-24 0-12 18-24 0-12 14-28-2z"/>';
/**
 * The 242 is floor 3 at the far edge, 170 + 3 * 24, and must change along with storey and the
 * floors in drawFoot.
 */
const PAVING = `<path fill="#D8D2C8" d="M0 250h232L${onWall(542, 3)}V360H0z"/><path fill="#BDB6AA" d="M232 242L${onWall(542, 3)}v14L232 250z"/>`;

/** Clean already down to the foam. */
const drawWashing = (wall: Wall, glints = '') =>
  drawCity(wall) + drawFloors(wall, -8, 0, 0) + drawFloors(wall, 0, 10, 1) + glints + FOAM;
const drawFoot = (wall: Wall) => drawCity(wall) + drawFloors(wall, -8, 3, 0) + PAVING;

export const WALL_SCENES = {
  glass: drawWashing(GLASS, GLINTS),
  glassFoot: drawFoot(GLASS),
  stone: drawWashing(STONE),
  stoneFoot: drawFoot(STONE),
};
