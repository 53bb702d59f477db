import type { ArticleName } from './first-articles';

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

/** Oldest first. */
export const FIRST_COMMENTS: { [name in ArticleName]?: FirstComment[] } = {
  'wind-rule': [
    [
      '飞手陈默',
      41,
      '竹竿比手机天气准，手机报的是城里的风。',
      {
        replies: [
          ['禾丰农场老许', 3, '可你上回用的是一条破毛巾。'],
          ['飞手陈默', 2, '毛巾也准。', { to: '禾丰农场老许' }],
        ],
      },
    ],
  ],
};
