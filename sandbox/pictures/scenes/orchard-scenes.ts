/**
 * Draws one orchard in three guises: the land and the places of the trees stay the same, and
 * drawOrchard is handed the function that draws the near row. The far row stays bare and is
 * painted first, so near crowns cover it. A tree's place is the middle of its crown.
 */
type Tree = readonly [x: number, y: number, size: number];

const drawTree = ([x, y, size]: Tree) =>
  `<path fill="#4E3B2C" d="M${x - 3} ${y}h6v${size + 12}h-6z"/>
<circle cx="${x}" cy="${y}" r="${size}" fill="#5F7F55"/>
<path fill="#486443" d="M${x} ${y + size}a${size} ${size} 0 0 0 ${size * 0.7} ${-size * 1.7}c2 ${size} -6 ${size * 1.4} ${-size * 1.6} ${size * 1.3}q${size * 0.4} ${size * 0.4} ${size * 0.9} ${size * 0.4}z"/>`;

/**
 * Offsets from the middle of the crown, which don't grow with the tree. The outermost, -24 and 12,
 * reaches about 32 with its dot, so it fits the smallest near tree, 36, but not a far one.
 */
const FRUIT = [
  [-20, -8],
  [-4, -22],
  [14, -12],
  [-6, 4],
  [20, 8],
  [-24, 12],
];
const dot = (color: string) => (tree: Tree) =>
  drawTree(tree) +
  FRUIT.map(
    ([x, y]) => `<circle cx="${tree[0] + x}" cy="${tree[1] + y}" r="5.5" fill="${color}"/>`,
  ).join('');
export const drawPearTree = dot('#E5C765');

const FAR_TREES: Tree[] = [
  [20, 262, 24],
  [96, 258, 22],
  [168, 262, 24],
  [240, 258, 22],
  [314, 262, 24],
  [388, 258, 22],
  [458, 262, 24],
];
const NEAR_TREES: Tree[] = [
  [58, 300, 36],
  [150, 304, 38],
  [244, 300, 37],
  [338, 304, 38],
  [430, 300, 36],
];

const drawOrchard = (draw: (tree: Tree) => string) =>
  `<path fill="#F1E4D8" d="M0 0h480v360H0z"/><circle cx="56" cy="80" r="28" fill="#FBF5EE"/>
<path fill="#D9B295" d="M0 210l96-74 74 46 96-84 92 78 122-60v160H0z"/>
<path fill="#9BAA7E" d="M0 256q120-46 240-18t240-20v142H0z"/>${FAR_TREES.map(drawTree).join('')}${NEAR_TREES.map(draw).join('')}`;

export const ORCHARD_SCENES = {
  pears: drawOrchard(drawPearTree),
  pearBlossom: drawOrchard(dot('#FBF3EE')),
  /** After the harvest. */
  orchard: drawOrchard(drawTree),
};
