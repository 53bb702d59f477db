/*
 * Draws the photos and video covers of posts by their names. A photo is a view of 480 by 360 with
 * things laid over it, then a tint for the time of day, and the viewBox cuts out the part that is
 * shown. The table holds finished SVG text for the things, made as the module loads, while the
 * size comes from the posts' own photoSize at each call. Names of videos are tried before those of
 * photos.
 */
import { photoSize } from '../../world/posts/posts';
import { type CargoName, drawCargo } from '../cargo';
import { OUTDOOR_COVERS } from '../covers/outdoors';
import { STILL_COVERS } from '../covers/stills';
import { drawDrone, drawDroneAtWork } from '../drone-at-work';
import { DRONE_SCENES } from '../drone-scenes';
import { drawOnlooker } from '../onlookers';
import { UPRIGHT, type Video } from '../videos/motion';
import { POST_VIDEOS } from '../videos/post-videos';
import { VIEWS_FROM_ABOVE } from './from-above';
import { drawController, drawDog, drawEgret, drawLunch, drawPickup, drawPinwheel } from './things';

/**
 * The views share one set of names, and a later spread would win over an equal name in an earlier
 * one. Each is taken to fill 480 by 360, since the tint and the default cuts count on that size.
 */
const VIEWS = { ...DRONE_SCENES, ...VIEWS_FROM_ABOVE, ...OUTDOOR_COVERS, ...STILL_COVERS };

/** What lies over a photo that wasn't taken at noon. */
const LIGHTS = {
  noon: ['#FFF', 0],
  dawn: ['#F2A878', 0.16],
  dusk: ['#D9622B', 0.24],
  cloud: ['#77828C', 0.2],
} as const;

/**
 * Entries go by position, so a photo with a cut but no things and no special light still has to
 * give an empty string and noon. Things are painted in the order of their text, later ones over
 * earlier ones.
 */
type Photo = [
  view: keyof typeof VIEWS,
  things?: string,
  light?: keyof typeof LIGHTS,
  /** Left upper corner and width of what the photo shows of the view. */
  cut?: readonly [x: number, y: number, width: number],
];

/** A drone at work below a point. */
const drawJob = (x: number, y: number, size: number, ...job: Parameters<typeof drawDroneAtWork>) =>
  `<g transform="translate(${x - 240 * size} ${y}) scale(${size})">${drawDroneAtWork(...job)}</g>`;

/**
 * The cargo is drawn at 0 0 and then moved, so a change of size leaves the point x y where it is.
 * This has to stand above the table of photos, which calls it while the module loads.
 */
const drawGoods = (name: CargoName, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${drawCargo(name, 0, 0)}</g>`;

/** Of a field, with room for what stands on it. */
const BANK =
  '<path fill="#C4B59F" d="M0 252q240-16 480 0v108H0z"/><path fill="#D8CBB7" d="M0 258q240-16 480 0v102H0z"/>';
/**
 * Put last among the things of its photo, so that it lies over the view and the drone's drawing.
 */
const FOG =
  '<g fill="#FFF" fill-opacity=".55"><ellipse cx="200" cy="200" rx="190" ry="46"/><ellipse cx="330" cy="250" rx="180" ry="52"/><ellipse cx="240" cy="310" rx="220" ry="50"/></g>';
/**
 * Placed for one photo, whose cut runs from x 146 to 296; the pears lie between 222 and 264. A
 * different cut has to keep them in sight.
 */
const LAST_PEARS =
  '<g fill="#E5C765"><circle cx="222" cy="272" r="5.5"/><circle cx="250" cy="268" r="5.5"/><circle cx="264" cy="280" r="5.5"/></g>';
/**
 * Rooted at 228 222, close to the middle of the drone job at x 240 that is painted over it; shift
 * both together.
 */
const SAPLINGS =
  '<path fill="#5F8A4C" d="M228 222q-18-11-14-27 17 5 19 25 0-24 11-35 11 13 8 35 5-19 21-24 1 18-15 27z"/>';

/** By the names that the posts give them, in the order of the posts; at the end those of chats alone. */
// biome-ignore format: one photo a line.
const PHOTOS: Record<string, Photo> = {
  canisters: ['rice', BANK + drawGoods('canisters', 180, 262, 1.1) + drawGoods('canisters', 292, 286, 1.4)],
  sunset: ['sunset', drawDrone('orange', 262, 128, 0.9, -6)],
  track: ['rice', drawController(240, 200, 1.15)],
  'bricks-lift': ['site', drawJob(216, 92, 0.52, 'lifting', 'orange', 'bricks'), 'noon', [120, 0, 270]],
  student: ['paddy', drawDrone('orange', 240, 130, 1.2) + drawOnlooker(3, 176, 362, 1.3) + drawOnlooker(0, 300, 362, 1.5), 'cloud'],
  egrets: ['rice', drawEgret(160, 236, 0.8) + drawEgret(306, 256, 1.1) + drawEgret(220, 300, 1.4)],
  'lunch-wide': ['yard', drawLunch(240, 286, 0.62), 'noon', [150, 220, 180]],
  'tea-sacks': ['tea', BANK + drawGoods('sacks', 180, 292, 1.2) + drawGoods('sacks', 288, 318, 1.5)],
  'tea-lift': ['tea', drawJob(240, 84, 0.5, 'lifting', 'orange', 'sacks')],
  'tea-top-wide': ['tea', drawOnlooker(0, 150, 362, 1.7) + drawDrone('orange', 330, 110, 0.8), 'dawn'],
  charging: ['battery'],
  'night-rice': ['night-flight'],
  'pickup-wide': ['yard', drawPickup(250, 320, 1.6, drawDrone('orange', 0, -22, 0.8))],
  canal: ['plots'],
  saplings: ['orchard', SAPLINGS + drawJob(240, 90, 0.5, 'lifting', 'orange')],
  pinwheel: ['village', drawPinwheel(240, 350, 1.5)],
  'new-drone': ['yard', drawJob(240, 70, 0.68, 'parked', 'orange'), 'dawn'],

  greenhouses: ['greenhouses', drawDrone('white', 240, 130, 1.3), 'cloud'],
  'dog-wide': ['paddy', drawPickup(260, 350, 2.2, drawDog(-10, 0, 0.62)), 'noon', [40, 80, 360]],
  'pear-trees': ['orchard', drawJob(240, 96, 0.52, 'spraying', 'white'), 'dusk'],

  'test-patch': ['stone', '', 'noon', [220, 40, 200]],
  'panels-wide': ['panels', drawJob(240, 40, 0.7, 'rinsing', 'teal')],
  kids: ['stoneFoot', drawDrone('teal', 236, 130, 1.2) + drawOnlooker(2, 150, 362, 1.2) + drawOnlooker(0, 244, 362, 1.05) + drawOnlooker(3, 334, 362, 1.25)],

  'heat-wide': ['heat'],
  'farm-map-wide': ['patchwork', drawGoods('station', 400, 350, 1.6) + drawDrone('blue', 200, 110, 1.4)],

  'crayfish-wide': ['shrimp-field', '', 'noon', [210, 180, 220]],
  sowing: ['rice', drawJob(240, 96, 0.54, 'seeding', 'yellow')],
  ponds: ['ponds'],

  chestnuts: ['mountain', drawJob(150, 92, 0.52, 'lifting', 'white', 'sacks'), 'dusk', [0, 0, 270]],
  'way-home-wide': ['village', drawPickup(200, 346, 1.3, drawDrone('white', 0, -22, 0.8)), 'dusk'],

  'rice-ears': ['ripeningRice', '', 'dawn', [120, 190, 120]],
  'over-the-roofs-wide': ['village', drawDrone('orange', 230, 120, 1.4)],
  'old-dog': ['yard', drawDog(240, 300, 1.5)],

  'orange-crates': ['pears', BANK + drawGoods('crate', 178, 266, 0.55) + drawGoods('crate', 302, 266, 0.55) + drawGoods('fruit', 240, 290, 0.75), 'dawn', [140, 93, 200]],
  'crates-in-the-air': ['pears', drawJob(240, 44, 0.62, 'lifting', 'white', 'fruit')],
  'crates-home-wide': ['yard', drawPickup(170, 330, 1.2, drawGoods('crate', -6, 0, 0.5)) + drawGoods('fruit', 340, 336, 1.1) + drawGoods('crate', 432, 336, 0.9), 'dusk'],
  'top-of-the-tree': ['orchard', LAST_PEARS + drawEgret(232, 262, 0.5), 'noon', [146, 150, 150]],

  'all-fields-wide': ['plots', '', 'dawn', [150, 90, 300]],
  'field-school': ['paddy', drawDrone('blue', 240, 124, 1.1) + drawOnlooker(0, 150, 362, 1.1) + drawOnlooker(3, 240, 362, 1.25) + drawOnlooker(4, 330, 362, 1.1)],

  'fog-tall': ['mountain', drawDrone('yellow', 270, 120, 0.7) + FOG, 'cloud', [170, 0, 200]],

  'tea-dog-wide': ['tea', drawDog(260, 356, 1.7)],
  'tea-harvest': ['tea', BANK + drawGoods('sacks', 240, 318, 1.9), 'dawn'],
  'shrimp-evening': ['shrimp-field', '', 'dusk', [216, 100, 192]],

  'orchard-wide': ['pears'],
  'peach-rows-wide': ['orchard'],
  'rice-field-wide': ['ripeningRice', '', 'dawn'],
  'morning-rice-wide': ['rice', drawJob(190, 40, 0.7, 'spraying', 'orange'), 'dawn'],
  'four-drones-wide': ['ripeningRice', drawDrone('white', 110, 140, 1.1) + drawDrone('white', 210, 96, 0.9) + drawDrone('white', 300, 130, 1.1) + drawDrone('white', 396, 80, 0.9)],
  'track-map': ['track'],
};

/** A picture that somebody took with a phone, or the cover of a video. */
export function drawPostPhoto(name: string): string | undefined {
  // Names come from the address, so the check for own keys matters: a plain lookup of constructor
  // would find what every object inherits and not a photo.
  if (Object.hasOwn(POST_VIDEOS, name)) return drawCover(POST_VIDEOS[name]);
  if (!Object.hasOwn(PHOTOS, name)) return undefined;
  const [view, things = '', light = 'noon', cut] = PHOTOS[name];
  const { width, height } = photoSize(name);
  // Without a cut, a wide photo shows the full view. Others show the middle 270 units: 105 are
  // left off on either side, and at 3:4 the height comes to 270 * 4 / 3 = 360, the whole view. A
  // square photo takes this path too and shows the upper 270.
  const [x, y, shown] = cut ?? (width > height ? [0, 0, 480] : [105, 0, 270]);
  const [color, strength] = LIGHTS[light];
  // The height of the cut follows from the photo's proportions, so nothing is stretched or padded:
  // a cut 200 wide in a photo of 900 by 1200 is about 267 high. Cuts have to stay inside 480 by
  // 360, where the view and the tint end. At noon the tint is still painted, with opacity 0.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${shown} ${(shown * height) / width}">
${VIEWS[view]}${things}<path fill="${color}" fill-opacity="${strength}" d="M0 0h480v360H0z"/></svg>`;
}

/**
 * The cover comes from the video's own draw function, called with the cover value it names, so
 * there is no second drawing to keep in step. UPRIGHT supplies the width and height of the
 * viewBox.
 */
const drawCover = ({ draw, cover }: Video) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280" viewBox="0 0 ${UPRIGHT.join(' ')}">${draw(cover)}</svg>`;
