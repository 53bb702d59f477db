import { readFileSync } from 'node:fs';
import type { Author, Authors } from '../authors';
import { dateTimeText } from '../date-time-text';
import type { NextId } from '../ids';
import { Likes } from '../likes';
import type { FirstComment } from './comments/first-comment';
import { type ArticleType, FIRST_ARTICLES } from './first-articles';
import { FIRST_COMMENTS } from './first-comments';

export interface Article {
  id: bigint;
  type: ArticleType;
  title: string;
  /** Markup; its pictures are named by their keys. */
  content: string;
  /** Key of a picture; empty without one. */
  coverImage: string;
  createdAt: string;
  viewCount: number;
  likes: Likes;
  /** Newest first. */
  comments: ArticleComment[];
}

/** A comment, or a reply below one. */
export interface ArticleComment {
  id: bigint;
  author: Author;
  /** Whose reply it answers. */
  answered?: Author;
  content: string;
  /** Keys of pictures: the JSON text of a list, or joined by commas. */
  images: string;
  createdAt: string;
  likes: Likes;
  /** Oldest first; a reply has none. */
  replies: ArticleComment[];
}

/** Everything that stands below an article. */
export const withReplies = (comments: ArticleComment[]) =>
  comments.flatMap((comment) => [comment, ...comment.replies]);

const FOLDER = 'sandbox/world/articles/texts';
const HOUR_MS = 3600_000;
/** So long people talk about an article. */
const TALK_MS = 120 * HOUR_MS;

/** What there is to read by the time the services start, newest first. */
export function seedArticles(authors: Authors, nextId: NextId): Article[] {
  const style = `<style>${readFileSync(`${FOLDER}/style.css`, 'utf8')}</style>`;
  const now = Date.now();

  return FIRST_ARTICLES.map(([name, type, cover, hoursAgo, viewCount, likes]) => {
    const [headline, ...paragraphs] = readFileSync(`${FOLDER}/${name}.html`, 'utf8').split('\n');
    const publishedAt = now - hoursAgo * HOUR_MS;
    const talkEnd = Math.min(now, publishedAt + TALK_MS);
    const write = writeComments(authors, nextId, talkEnd);
    const comments = write(FIRST_COMMENTS[name] ?? [], publishedAt).reverse();
    return {
      id: nextId('articles'),
      type,
      title: headline.replace(/<.+?>/g, ''),
      content: style + paragraphs.join('\n'),
      coverImage: cover && `${cover}.svg`,
      createdAt: dateTimeText(new Date(publishedAt)),
      viewCount,
      likes: new Likes(likes, authorsOf(comments)),
      comments,
    };
  });
}

/** Most people write soon, a few much later. Whoever answers something likes it. */
function writeComments(authors: Authors, nextId: NextId, end: number) {
  const write = (comments: FirstComment[], start: number): ArticleComment[] =>
    comments.map(([name, likes, content, { to, images = '', replies = [] } = {}], place) => {
      const writtenAt = start + (end - start) * ((place + 1) / (comments.length + 1)) ** 2;
      const answers = write(replies, writtenAt);
      return {
        id: nextId('article comments'),
        author: authors.named(name),
        answered: to ? authors.named(to) : undefined,
        content,
        images,
        createdAt: dateTimeText(new Date(writtenAt)),
        likes: new Likes(likes, authorsOf(answers)),
        replies: answers,
      };
    });
  return write;
}

const authorsOf = (comments: ArticleComment[]) => comments.map(({ author }) => author);
