import { dateTimeText } from '../date-time-text';
import type { NextId } from '../ids';
import { Likes } from '../likes';
import type { Account, Nickname } from '../people';
import { FIRST_POSTS } from './first-posts';

/** What somebody shows the community. */
export interface Post {
  id: bigint;
  author: Account;
  title: string;
  content: string;
  /** In fen; 0 where nothing is on offer. */
  price: number;
  priceUnit: string;
  cityName: string;
  /** 0 text alone, 1 pictures, 2 a video. */
  mediaType: 0 | 1 | 2;
  /** Key of a picture; empty without one. */
  coverUrl: string;
  images: { url: string; width: number; height: number }[];
  /** A video's first picture. */
  vodCoverUrl: string;
  viewCount: number;
  likes: Likes;
  favorites: Likes;
  publishedAt: string;
}

const HOUR_MS = 3600_000;

/** Newest first. */
export function seedPosts(accounts: readonly Account[], nextId: NextId): Post[] {
  const now = Date.now();
  return accounts
    .flatMap((author) => {
      const posts = FIRST_POSTS[author.nickname as Nickname] ?? [];
      return posts.map((post) => ({ author, post }));
    })
    .sort((one, other) => one.post[0] - other.post[0])
    .map(({ author, post }) => {
      const [hoursAgo, [viewCount, likes, favorites], title, content, more = {}] = post;
      const { photos = [], video, price = 0, priceUnit = '', cityName = '合肥市' } = more;
      const images = photos.map((name) => ({ url: keyOf(name), ...photoSize(name) }));
      const vodCoverUrl = video ? keyOf(video) : '';
      return {
        id: nextId('posts'),
        author,
        title,
        content,
        price,
        priceUnit,
        cityName,
        mediaType: video ? 2 : images.length > 0 ? 1 : 0,
        coverUrl: vodCoverUrl || (images[0]?.url ?? ''),
        images,
        vodCoverUrl,
        viewCount,
        likes: new Likes(likes),
        favorites: new Likes(favorites),
        publishedAt: dateTimeText(new Date(now - hoursAgo * HOUR_MS)),
      };
    });
}

const keyOf = (photo: string) => `posts/${photo}.svg`;

/** Some hold the phone sideways. */
export const photoSize = (name: string) =>
  name.endsWith('-wide') ? { width: 960, height: 720 } : { width: 720, height: 960 };
