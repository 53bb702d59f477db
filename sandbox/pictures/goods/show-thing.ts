/*
 * Turns an item of the shop into pictures: alone in a studio from three sides, or outdoors beside
 * a parked drone. A hash of the item's id stands in for chance, so the same item gets the same
 * form and the same scenery each time.
 */
import { createHash } from 'node:crypto';
import type { Goods, Machine } from '../../world/goods/goods';
import { drawDroneAtWork } from '../drone-at-work';
import { DRONE_SCENES } from '../drone-scenes';
import type { Make } from './parts/details';
import { drawThing } from './parts/draw-thing';
import type { Thing } from './parts/solids';
import { STUDIO } from './studio';

type Item = Exclude<Goods, Machine>;

/**
 * Sixteen bytes that depend on the id alone. Byte 0 picks the form, bytes 1 and 2 the scenery;
 * changing the text that is hashed reshuffles them for all items.
 */
const rollDice = ({ id }: Item) => createHash('md5').update(`part ${id}`).digest();

/** Such as "30 安时", which is printed on the thing. */
const FIGURE = /^(IP)?\d[\d.]* ?[^\d 只支根包]*$/;

/**
 * The label is the first value that looks like a figure, such as "IP67"; a count such as "2 支" is
 * passed over. The form is 0, 1 or 2: byte 200 gives 2.
 */
export const makeOf = (item: Item): Make => ({
  color: item.look.color,
  label: item.parameters.find(([, value]) => FIGURE.test(value))?.[1] ?? '',
  form: (rollDice(item)[0] % 3) as Make['form'],
});

interface Shown {
  thing: Thing;
  /** From how high up it shows best. */
  above: number;
}

/** Alone: for its card, then from the other side, and from behind. */
export function drawInStudio({ thing, above }: Shown, view: 'card' | 1 | 2) {
  // Functions, so that only the view asked for is drawn. The card is centered on 200, 200, the
  // other two on 240, 180.
  const drawn = {
    card: () => drawThing(thing, { side: -28, above }, [55, 60, 290, 280]),
    1: () => drawThing(thing, { side: 32, above: above - 5 }, [60, 45, 360, 270]),
    2: () => drawThing(thing, { side: 208, above: above + 8 }, [30, 16, 420, 328]),
  };
  return STUDIO + drawn[view]();
}

const FIELDS = ['orchard', 'mountain', 'paddy', 'tea'] as const;
const TANKS = ['orange', 'white', 'yellow', 'teal'] as const;

/** On a dirt road, beside a machine. */
export function drawOutdoors(item: Item, thing: Thing) {
  const [, field, tank] = rollDice(item);
  // Later shapes cover earlier ones: field, road, drone, then the thing.
  return `<g transform="translate(0 -40)">${DRONE_SCENES[FIELDS[field % FIELDS.length]]}</g>
<path fill="#C4B59F" d="M0 216q240-14 480 0v144H0z"/><path fill="#D8CBB7" d="M0 222q240-14 480 0v138H0z"/>
<g transform="translate(-24 46) scale(.7)">${drawDroneAtWork('parked', TANKS[tank % TANKS.length])}</g>
${drawThing(thing, { side: -24, above: 16 }, [282, 150, 170, 178])}`;
}
