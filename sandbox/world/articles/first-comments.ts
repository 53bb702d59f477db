/*
 * Joins the comments from several modules into one record, in which `seedArticles` looks them up
 * by article name.
 */
import { EVENT_COMMENTS } from './comments/event';
import { INDUSTRY_COMMENTS } from './comments/industry';
import { LANDING_SPOTS } from './comments/landing-spots';
import { POLICY_COMMENTS } from './comments/policy';
import { PROJECT_COMMENTS } from './comments/project';
import { WIND_RULE } from './comments/wind-rule';
import type { FirstComments } from './first-articles';

/**
 * Where two parts have the same name, the later one replaces the earlier.
 */
export const FIRST_COMMENTS: FirstComments = {
  'wind-rule': WIND_RULE,
  'landing-spots': LANDING_SPOTS,
  ...INDUSTRY_COMMENTS,
  ...POLICY_COMMENTS,
  ...EVENT_COMMENTS,
  ...PROJECT_COMMENTS,
};
