import type { FirstComment } from '../comments/first-comment';

export type FirstPost = [
  hoursAgo: number,
  counts: [views: number, likes: number, favorites: number],
  title: string,
  content: string,
  more?: {
    /** Names of drawn pictures, as is that of the video's cover. */
    photos?: string[];
    video?: string;
    /** In fen. */
    price?: number;
    priceUnit?: string;
    cityName?: string;
    /** What people say of it, oldest first. */
    talk?: FirstComment[];
  },
];
