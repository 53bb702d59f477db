export type FirstComment = [
  author: string,
  /** Beside those of whoever answers. */
  likes: number,
  content: string,
  more?: {
    /** On a reply to somebody else's reply. */
    to?: string;
    /** In either form in which the backend stores them. */
    images?: string;
    replies?: FirstComment[];
  },
];
