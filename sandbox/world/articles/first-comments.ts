import type { FirstComment } from './comments/first-comment';
import { LANDING_SPOTS } from './comments/landing-spots';
import { WIND_RULE } from './comments/wind-rule';
import type { ArticleName } from './first-articles';

export const FIRST_COMMENTS: { [name in ArticleName]?: FirstComment[] } = {
  'wind-rule': WIND_RULE,
  'landing-spots': LANDING_SPOTS,
};
