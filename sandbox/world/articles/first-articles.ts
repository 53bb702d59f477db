/*
 * Holds the table from which the first articles are made, and derives the names of the articles
 * from it. `as const` keeps each name as a literal, and `satisfies` checks the rows without
 * widening them to plain strings; `FirstComments` depends on both. Nothing here sorts the rows:
 * they run from 0.7 to 4590 hours ago, so a new one has to be put where its age belongs.
 */
import type { FirstComment } from '../comments/first-comment';

/**
 * A closed list: a row of another type is refused where the table is checked with `satisfies`.
 */
export type ArticleType = 'industry' | 'policy' | 'event' | 'project';

/**
 * A value's place in the row decides what it means. The name leads to the text file and to the
 * comments, so `wind-rule` needs a `wind-rule.html`. The cover stands without its ending, since
 * `seedArticles` adds `.svg`. Ages count back from the start of the services, so the articles
 * never grow old: 4590 hours are always about 191 days.
 */
type FirstArticle = [
  /** Of its file in `texts`, which begins with the headline. */
  name: string,
  type: ArticleType,
  /** Names a picture; empty without one. */
  cover: string,
  hoursAgo: number,
  viewCount: number,
  /** Beside those of whoever comments. */
  likes: number,
];

/** Newest first. */
export const FIRST_ARTICLES = [
  ['wind-rule', 'industry', 'articles/rice-spraying', 0.7, 2318, 164],
  ['landing-spots', 'policy', 'articles/airspace-map', 2.4, 5127, 203],
  ['exam-room-change', 'policy', '', 3.2, 0, 0],
  ['tea-seedlings', 'project', 'articles/tea-hill', 6, 1846, 121],
  ['mountain-race', 'event', 'articles/cargo-lift', 11, 10_432, 688],
  ['battery-habits', 'industry', 'articles/battery', 20, 8765, 512],
  ['facade-vote', 'project', 'services/facade-1', 29, 3904, 236],
  ['snow-delivery', 'project', 'articles/snow-mountain', 38, 15_260, 2317],
  ['report-pilot-hundred-days', 'policy', 'articles/policy-document', 47, 2250, 74],
  ['bus-driver-exam', 'industry', 'articles/exam-room', 58, 7319, 604],
  ['shrimp-field-steps', 'industry', 'articles/shrimp-field', 71, 4127, 198],
  ['exhibition-guide', 'event', 'articles/exhibition', 83, 3366, 92],
  ['rice-four-teams', 'project', 'articles/ripening-rice', 99, 6093, 345],
  ['noise-hearing', 'policy', 'articles/meeting', 122, 9999, 431],
  ['solar-wash-test', 'industry', 'articles/solar-panels', 146, 4418, 187],
  ['power-line-stringing', 'project', 'articles/power-line', 178, 5580, 276],
  ['bee-keeper-letter', 'industry', 'drones/8', 215, 11_840, 1204],
  ['youth-relay', 'event', 'articles/race', 263, 4902, 387],
  ['lifting-ledger', 'industry', 'services/material-1', 310, 12_586, 731],
  ['village-notice', 'policy', 'drones/10', 372, 3071, 165],
  ['night-spraying', 'industry', 'articles/night-flight', 441, 6674, 402],
  ['fire-watch', 'project', 'articles/forest-fire', 515, 18_903, 2960],
  ['water-source-questions', 'policy', 'services/fruit-2', 602, 2489, 58],
  ['rescue-drill', 'event', 'articles/rescue', 697, 8146, 559],
  ['topdressing-trial', 'project', 'articles/fertilizer', 788, 3725, 143],
  ['cleaner-interview', 'industry', 'articles/wall-cleaning', 893, 5938, 318],
  ['bottle-return', 'policy', '', 1010, 1204, 37],
  ['pear-pollination', 'project', 'articles/orchard', 1127, 4460, 214],
  ['year-ledger', 'industry', 'services/farmland-1', 1255, 23_417, 1086],
  ['spraying-contest', 'event', 'articles/training-field', 1390, 5213, 240],
  ['river-outlets', 'project', 'articles/river-patrol', 1532, 6851, 373],
  ['tender-clause', 'policy', 'services/facade-2', 1680, 1873, 49],
  ['repair-call', 'industry', 'drones/11', 1846, 14_072, 1655],
  ['roof-thermal', 'project', 'services/inspection-1', 2015, 3390, 128],
  ['lake-relay-signup', 'event', '', 2198, 1642, 61],
  ['adjuvant-test', 'industry', 'services/rice-1', 2376, 4015, 176],
  ['subsidy-drafts', 'policy', 'drones/2', 2560, 10_000, 132],
  ['village-eggs', 'project', 'articles/village-road', 2771, 9217, 874],
  ['retired-drone', 'industry', 'drones/5', 2984, 7730, 963],
  ['blind-repair', 'event', 'drones/1', 3190, 6128, 510],
  ['lifting-guideline', 'policy', 'drones/12', 3412, 2957, 84],
  ['field-dictionary', 'industry', 'services/rice-1', 3640, 8361, 447],
  ['rapeseed-reseeding', 'project', 'services/seeding-1', 3875, 5046, 329],
  ['leftover-pesticide', 'industry', '', 4102, 3518, 402],
  ['logbook-sample', 'policy', 'services/farmland-2', 4340, 4279, 97],
  ['car-boot', 'industry', 'drones/7', 4590, 6905, 588],
] as const satisfies FirstArticle[];

/**
 * `[number]` takes all rows and `[0]` the name of each, so the keys are exactly the names in the
 * table and a misspelt one is refused in a literal. An article may be left out; `seedArticles`
 * then gives it an empty list.
 */
export type FirstComments = { [name in (typeof FIRST_ARTICLES)[number][0]]?: FirstComment[] };
