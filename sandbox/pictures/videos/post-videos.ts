import type { Video } from './motion';
import { firstTower } from './posts/first-tower';
import { fourDrones } from './posts/four-drones';
import { fruitLift } from './posts/fruit-lift';
import { halfWashed } from './posts/half-washed';
import { lake } from './posts/lake';
import { morningRice } from './posts/morning-rice';
import { oldTree } from './posts/old-tree';
import { pylons } from './posts/pylons';
import { rapeseed } from './posts/rapeseed';
import { riverBend } from './posts/river-bend';
import { teaPosts } from './posts/tea-posts';
import { towerLunch } from './posts/tower-lunch';

/** By the names that the posts give them. */
export const POST_VIDEOS: Record<string, Video> = {
  'fruit-lift': fruitLift,
  'old-tree': oldTree,
  'morning-rice': morningRice,
  rapeseed,
  'four-drones': fourDrones,
  'half-washed': halfWashed,
  pylons,
  lake,
  'tea-posts': teaPosts,
  'tower-lunch': towerLunch,
  'first-tower': firstTower,
  'river-bend': riverBend,
};
