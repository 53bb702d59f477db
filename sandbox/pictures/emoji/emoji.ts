/*
 * Collects the drawings of faces, hands, things and the two sticker characters into one map from
 * PNG file name to SVG text, drawn once when the module loads.
 */
import { drawFace, FACES } from './faces';
import { HANDS } from './hands';
import { drawRotor, ROTOR_POSES } from './rotor';
import { picture } from './shapes';
import { THINGS } from './things';
import { drawWheat, WHEAT_POSES } from './wheat';

const drawEach = <Item>(
  items: Readonly<Record<string, Item>>,
  fileOf: (name: string) => string,
  draw: (item: Item) => string,
) => Object.entries(items).map(([name, item]) => [fileOf(name), draw(item)] as const);

/**
 * Faces, hands and things share this folder, so of two drawings with one name the later would win.
 */
const small = (name: string) => `emoji/${name}.png`;
const drawSign = (drawing: string) => picture(40, 40, drawing);

/** Every emoji of the chat by the name of its file. */
export const EMOJI_PICTURES = new Map([
  ...drawEach(FACES, small, drawFace),
  ...drawEach({ ...HANDS, ...THINGS }, small, drawSign),
  ...drawEach(ROTOR_POSES, (name) => `stickers/rotor/${name}@2x.png`, drawRotor),
  ...drawEach(WHEAT_POSES, (name) => `stickers/wheat/${name}@2x.png`, drawWheat),
]);
