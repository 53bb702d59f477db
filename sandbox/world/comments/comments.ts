import type { Author, Authors } from '../authors';
import { dateTimeText } from '../date-time-text';
import { Likes } from '../likes';
import type { FirstComment } from './first-comment';

/** What somebody says of an article or a post, or a reply below that. */
export interface Comment {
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
  replies: Comment[];
}

/** Everything that stands below an article or a post. */
export const withReplies = (comments: Comment[]) =>
  comments.flatMap((comment) => [comment, ...comment.replies]);

const HOUR_MS = 3600_000;
/** So long people talk about something. */
const TALK_MS = 120 * HOUR_MS;

interface Talk {
  authors: Authors;
  nextId: () => bigint;
  /** What is talked about, in milliseconds since 1970. */
  publishedAt: number;
}

/** What has been said by now, newest first. */
export function seedComments(firstComments: FirstComment[], talk: Talk): Comment[] {
  const end = Math.min(Date.now(), talk.publishedAt + TALK_MS);
  return writeComments(firstComments, talk, talk.publishedAt, end).reverse();
}

/** Most people write soon, a few much later. Whoever answers something likes it. */
function writeComments(
  comments: FirstComment[],
  talk: Talk,
  start: number,
  end: number,
): Comment[] {
  const { authors, nextId } = talk;
  return comments.map(([name, likes, content, { to, images = '', replies = [] } = {}], place) => {
    const writtenAt = start + (end - start) * ((place + 1) / (comments.length + 1)) ** 2;
    const answers = writeComments(replies, talk, writtenAt, end);
    return {
      id: nextId(),
      author: authors.named(name),
      answered: to ? authors.named(to) : undefined,
      content,
      images,
      createdAt: dateTimeText(new Date(writtenAt)),
      likes: new Likes(likes, authorsOf(answers)),
      replies: answers,
    };
  });
}

export const authorsOf = (comments: Comment[]) => comments.map(({ author }) => author);
