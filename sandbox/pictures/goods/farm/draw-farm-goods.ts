/*
 * Turns farm goods into a picture for one view. The look picks a builder from a table, the builder
 * gives a list of solids, and the view picks the setting: stock on a pallet for 3, outdoors for 4,
 * the studio otherwise. The solids are built before the view is looked at.
 */
import type { FarmGoods } from '../../../world/goods/goods';
import type { FarmWare } from '../../../world/goods/looks';
import { drawThing } from '../parts/draw-thing';
import { box, measure, move, type Thing, turn } from '../parts/solids';
import { drawInStudio, drawOutdoors, makeOf } from '../show-thing';
import { frame, STUDIO, type View } from '../studio';
import { findEmblem } from './emblems';
import * as garden from './garden';
import * as packs from './packs';
import * as pests from './pests';
import * as soil from './soil';
import * as spraying from './spraying';

/**
 * Builders that take a plain Make fit here too, since Labelled only adds to it.
 */
const BUILDERS: Record<FarmWare, (make: packs.Labelled) => Thing> = {
  bottle: packs.buildBottle,
  canister: packs.buildCanister,
  pouch: packs.buildPouch,
  sack: packs.buildSack,
  seeds: packs.buildSeeds,
  carton: packs.buildCarton,
  jugs: packs.buildJugs,
  film: soil.buildFilm,
  trays: soil.buildTrays,
  'soil-kit': soil.buildSoilKit,
  auger: soil.buildAuger,
  sprayer: spraying.buildSprayer,
  suit: spraying.buildSuit,
  mask: spraying.buildMask,
  gloves: spraying.buildGloves,
  boards: pests.buildBoards,
  trap: pests.buildTrap,
  'egg-cards': pests.buildEggCards,
  lamp: pests.buildLamp,
  netting: garden.buildNetting,
  'drip-tape': garden.buildDripTape,
  hive: garden.buildHive,
  shears: garden.buildShears,
};

export function drawFarmGoods(goods: FarmGoods, view: View): string {
  // The name is the title up to its first space, or the whole title if it has none; the emblem is
  // looked up in the full title.
  const thing = BUILDERS[goods.look.thing]({
    ...makeOf(goods),
    name: goods.title.split(' ')[0],
    emblem: findEmblem(goods.title),
  });
  if (view === 3) return frame(view, drawInStock(thing));
  if (view === 4) return frame(view, drawOutdoors(goods, thing));
  return frame(view, drawInStudio({ thing, above: 23 }, view));
}

/** Some of them on a pallet. */
function drawInStock(thing: Thing) {
  const { width, depth } = measure(thing);
  // Three places 1.07 widths apart take 3.14 widths, two rows 1.12 depths apart take 2.12 depths,
  // so a rim of pallet stays free.
  const [wide, deep] = [width * 3.3, depth * 2.4];
  const pallet = [
    ...[-1, 0, 1].flatMap((side) =>
      move(box([wide, 12, 14], '#8F6238', {}, 1), 0, 0, side * (deep / 2 - 8)),
    ),
    ...Array.from({ length: 7 }, (_, index) =>
      move(box([wide / 8, 6, deep], '#C99F6E', {}, 1), ((index - 3) * wide) / 7, 12),
    ).flat(),
  ];
  // The things stand at 18, which is 12 for the runners plus 6 for the boards.
  const all = [
    ...pallet,
    ...[-1, 0, 1].flatMap((place) =>
      [-1, 1].flatMap((row) =>
        move(turn(thing, 'y', place * 4), place * width * 1.07, 18, row * depth * 0.56),
      ),
    ),
  ];
  return STUDIO + drawThing(all, { side: 22, above: 20 }, [36, 30, 408, 300]);
}
