/*
 * Sends a spraying drone once round a tree in nine seconds. Ring, tree, drone and shadow are
 * placed through the same EYE, with the tree at the depth EYE.focus in the middle of the ring. The
 * drone's own depth then decides whether it is painted before the tree or after it.
 */
import { drawOldTree } from '../../posts/things';
import { repeat } from '../../scenes/ground';
import { drawRows, outline, see } from '../depth';
import { drawFlight, drawSpray, move, sway, UPRIGHT, type Video } from '../motion';

const SECONDS = 9;
const EYE = { horizon: 186, height: 140, focus: 300 };
const RADIUS = 88;

/** A ring on the ground around the tree. */
const circle = (radius: number) =>
  outline(
    Array.from({ length: 40 }, (_, index) => {
      const angle = (index / 20) * Math.PI;
      return see(EYE, radius * Math.sin(angle), EYE.focus - radius * Math.cos(angle));
    }),
  );
/**
 * The evenodd rule leaves the inner circle open, which makes a band from radius 60 to 114 under
 * the drone's path at 88.
 */
const GROUND = `<path fill="#56804E" fill-opacity=".6" fill-rule="evenodd" d="${circle(RADIUS + 26)}z${circle(RADIUS - 28)}z"/>
<path fill="#A9B98C" d="${circle(50)}z"/><path fill="#111318" fill-opacity=".16" d="${circle(42)}z"/>`;
const HILLS = 'M-60 60C0 60 20 18 80 18S160 50 210 44 280 6 330 12 380 60 420 60V90H-60z';
const TUFT =
  '<path fill="none" stroke="#4F7A48" stroke-width="7" stroke-linecap="round" d="M0 0Q-6-26-24-38M0 0Q-3-32-12-52M0 0V-56M0 0Q4-32 14-50M0 0Q8-26 26-36"/>';
/** For the small patch below the tree. */
const KNAPSACK = `<path fill="none" stroke="#232832" stroke-width="3" d="M12-26q20 0 22 24M-10-34q-14 12-6 28"/><path fill="#EDEBE6" d="M-14-40q0-4 4-4h20q4 0 4 4V0h-28z"/>
<path fill="#C9C4BA" d="M4-44h6q4 0 4 4V0H4z"/><path fill="#C9652A" d="M-8-50H8v7H-8z"/><path stroke="#8F6238" stroke-width="3" stroke-linecap="round" d="M34-2L58-32"/>`;
const [TREE_X, TREE_Y] = see(EYE, 0, EYE.focus);

function drawAroundTree(time: number) {
  const part = time / SECONDS;
  const turn = sway(part, 1, 0.16);
  // Slower in front, where it is seen best.
  const angle = 2 * Math.PI * part - 0.55 * Math.sin(2 * Math.PI * part);
  // Angle 0 is the nearest point, at depth 212; half a round later it is 388. The drone passes the
  // front at 45% of its mean speed and the back at 155%.
  const [side, depth] = [RADIUS * Math.sin(angle), EYE.focus - RADIUS * Math.cos(angle)];
  const [x, y, size] = see(EYE, side, depth, 112 + sway(part, 3, 3));
  // The same spot without a height gives the ground for the shadow.
  const [, ground] = see(EYE, side, depth);
  const drone = `<ellipse cx="${x}" cy="${ground}" rx="${44 * size}" ry="${7 * size}" fill="#111318" fill-opacity=".22"/>
${move(x, y + 18 * size, drawSpray(time, 0, 0), size * 0.72)}${drawFlight('orange', time, x, y, size * 0.92, 7 * Math.cos(angle))}`;
  const tree = `${drawOldTree(TREE_X, TREE_Y, 1.42)}${move(TREE_X + 38, TREE_Y + 6, KNAPSACK, 0.72)}`;
  const front = depth < EYE.focus;
  const tufts = repeat(9, (index) =>
    move(
      index * 36 - 10 + turn * 40,
      470 + (index % 2) * 14,
      TUFT,
      0.9,
      sway(part, 4, 3, index / 5),
    ),
  );
  // The view seems to pan because its layers shift unequally: a turn of 0.16 takes the hills 48
  // and the sun 35 to the left, the tufts 6 to the right.
  return `<path fill="#DCE5E4" d="M0 0h270v480H0z"/><circle cx="${214 - turn * 220}" cy="64" r="21" fill="#FBF0E4"/>
${move(-turn * 300, EYE.horizon - 62, `<path fill="#AEBFB2" d="${HILLS}"/>`)}<path fill="#87A07F" d="M0 ${EYE.horizon}h${UPRIGHT[0]}v300H0z"/>
${drawRows(EYE, 34, 61, '#708F66', turn)}${GROUND}${front ? tree + drone : drone + tree}${tufts}`;
}

export const oldTree: Video = {
  seconds: SECONDS,
  cover: 7.6,
  draw: drawAroundTree,
  sounds: { rotors: 0.6, birds: 0.4, wind: 0.2 },
};
