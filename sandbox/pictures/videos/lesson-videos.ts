import { airspace, crossWind, headWind, heights, inSight, tailWind } from './lessons/air';
import { angleOfAttack, lift, stall } from './lessons/airfoil';
import { coldFront, warmFront } from './lessons/fronts';
import { fly } from './lessons/multirotor';
import { fourForces, landing, takeOff } from './lessons/plane';
import type { Clip } from './motion';

/** By the names that the exam trainer's courses give them. */
export const LESSON_VIDEOS: Record<string, Clip> = {
  lift,
  'angle-of-attack': angleOfAttack,
  stall,
  'four-forces': fourForces,
  'take-off': takeOff,
  landing,
  airspace,
  heights,
  'in-sight': inSight,
  'cross-wind': crossWind,
  'tail-wind': tailWind,
  'head-wind': headWind,
  'cold-front': coldFront,
  'warm-front': warmFront,
  'four-hover': fly('x', 'hover'),
  'four-up': fly('x', 'up'),
  'four-down': fly('x', 'down'),
  'four-forward': fly('x', 'forward'),
  'four-back': fly('x', 'back'),
  'four-left': fly('x', 'left'),
  'four-right': fly('x', 'right'),
  'four-turn-left': fly('x', 'turnLeft'),
  'four-turn-right': fly('x', 'turnRight'),
  'four-failed': fly('x', 'failedFour'),
  'plus-forward': fly('plus', 'forward'),
  'plus-right': fly('plus', 'right'),
  'six-hover': fly('six', 'hover'),
  'six-up': fly('six', 'up'),
  'six-down': fly('six', 'down'),
  'six-forward': fly('six', 'forward'),
  'six-back': fly('six', 'back'),
  'six-left': fly('six', 'left'),
  'six-right': fly('six', 'right'),
  'six-turn-left': fly('six', 'turnLeft'),
  'six-turn-right': fly('six', 'turnRight'),
  'six-failed': fly('six', 'failedSix'),
};
