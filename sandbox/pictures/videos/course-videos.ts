import { figureEight } from './courses/figure-eight';
import { riverPlane } from './courses/river-plane';
import { sandbag } from './courses/sandbag';
import { simulator } from './courses/simulator';
import { testCards } from './courses/test-cards';
import { washWall } from './courses/wash-wall';
import type { Clip } from './motion';

/** By the names that the courses give them. */
export const COURSE_VIDEOS: Record<string, Clip> = {
  'figure-eight': figureEight,
  'river-plane': riverPlane,
  sandbag,
  simulator,
  'test-cards': testCards,
  'wash-wall': washWall,
};
