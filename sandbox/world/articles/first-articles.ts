export type ArticleType = 'industry' | 'policy' | 'event' | 'project';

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
  ['mountain-race', 'event', 'articles/race', 11, 10_432, 688],
  ['battery-habits', 'industry', 'articles/battery', 20, 8765, 512],
  ['facade-vote', 'project', 'articles/wall-cleaning', 29, 3904, 236],
  ['report-pilot-hundred-days', 'policy', 'articles/policy-document', 45, 2250, 74],
  ['solar-wash-test', 'industry', 'articles/solar-panels', 71, 4418, 187],
  ['wheat-four-teams', 'project', 'articles/wheat', 98, 6093, 345],
  ['lifting-ledger', 'industry', 'articles/cargo-lift', 140, 12_586, 731],
  ['bee-keeper-letter', 'industry', 'drones/8', 190, 9999, 1204],
] as const satisfies FirstArticle[];

export type ArticleName = (typeof FIRST_ARTICLES)[number][0];
