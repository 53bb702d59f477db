import type { Authors } from '../authors';
import { type Comment, seedComments } from '../comments/comments';
import type { NextId } from '../ids';
import { Likes } from '../likes';
import type { Account, Nickname } from '../people';
import { vidOfClip } from '../videos';
import type { FirstPost } from './first-post';
import { FIRST_POSTS } from './first-posts';

/** What somebody shows the community, or has only drafted. */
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
  /** The id of a video at the video service; empty until there is one. */
  vodVid: string;
  /** A video's first picture. */
  vodCoverUrl: string;
  viewCount: number;
  likes: Likes;
  favorites: Likes;
  /** Newest first. */
  comments: Comment[];
  /** When people last opened it, by their ids. */
  readers: Map<bigint, Date>;
  updatedAt: Date;
  /** A draft has none. */
  publishedAt?: Date;
}

const HOUR_MS = 3600_000;

/** Newest first. */
export function seedPosts(accounts: readonly Account[], authors: Authors, nextId: NextId): Post[] {
  return accounts
    .flatMap((author) => {
      const posts = FIRST_POSTS[author.nickname as Nickname] ?? [];
      return posts.map((post) => ({ author, post }));
    })
    .sort((one, other) => one.post[0] - other.post[0])
    .map(({ author, post }) => toPost(author, post, authors, nextId));
}

function toPost(author: Account, post: FirstPost, authors: Authors, nextId: NextId): Post {
  const [hoursAgo, [viewCount, likes, favorites], title, content, more = {}] = post;
  const { photos = [], video, price = 0, priceUnit = '', cityName = '合肥市', talk = [] } = more;
  const publishedAt = new Date(Date.now() - hoursAgo * HOUR_MS);
  const images = photos.map((name) => ({ url: keyOf(name), ...photoSize(name) }));
  const vodCoverUrl = video ? keyOf(video) : '';
  const id = nextId('posts');
  return {
    id,
    author,
    title,
    content,
    price,
    priceUnit,
    cityName,
    mediaType: video ? 2 : images.length > 0 ? 1 : 0,
    // A text's cover shows its title.
    coverUrl: vodCoverUrl || (images[0]?.url ?? `titles/${id}.svg`),
    images,
    vodVid: video ? vidOfClip(video) : '',
    vodCoverUrl,
    viewCount,
    likes: new Likes(likes),
    favorites: new Likes(favorites),
    comments: seedComments(talk, {
      authors,
      nextId: () => nextId('post comments'),
      publishedAt: publishedAt.getTime(),
    }),
    readers: new Map(),
    updatedAt: publishedAt,
    publishedAt,
  };
}

const keyOf = (photo: string) => `posts/${photo}.svg`;

const PHOTO_SIZES = {
  upright: { width: 720, height: 960 },
  wide: { width: 960, height: 720 },
  tall: { width: 720, height: 1280 },
};

/** Some hold the phone sideways: the end of the photo's name tells. */
export function photoSize(name: string) {
  if (name.endsWith('-wide')) return PHOTO_SIZES.wide;
  return name.endsWith('-tall') ? PHOTO_SIZES.tall : PHOTO_SIZES.upright;
}
