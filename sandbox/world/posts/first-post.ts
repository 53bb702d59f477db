import type { FirstComment } from '../comments/first-comment';

export type FirstPost = [
  hoursAgo: number,
  counts: [views: number, likes: number, favorites: number],
  title: string,
  content: string,
  more?: {
    /** Names of drawn pictures. */
    photos?: string[];
    /** Names a clip in `clips/`, and the drawing that is also its cover. */
    video?: string;
    /** In fen. */
    price?: number;
    priceUnit?: string;
    cityName?: string;
    /** What people say of it, oldest first. */
    talk?: FirstComment[];
  },
];
