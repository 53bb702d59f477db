/*
 * Turns the rows of `FIRST_ARTICLES` into articles, each with its text from a file, its comments
 * and its likes. The order of the rows is kept, and the comments are made before the likes, which
 * count their authors too.
 */
import { readFileSync } from 'node:fs';
import type { Authors } from '../authors';
import { authorsOf, type Comment, seedComments } from '../comments/comments';
import { dateTimeText } from '../date-time-text';
import type { NextId } from '../ids';
import { Likes } from '../likes';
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
  comments: Comment[];
}

/**
 * Relative to the working directory, so the services have to be started from the project's root.
 */
const FOLDER = 'sandbox/world/articles/texts';
const HOUR_MS = 3600_000;

/** What there is to read by the time the services start, newest first. */
export function seedArticles(authors: Authors, nextId: NextId): Article[] {
  const style = `<style>${readFileSync(`${FOLDER}/style.css`, 'utf8')}</style>`;
  // One moment serves all rows: 6 hours ago is 21,600,000 ms before it.
  const now = Date.now();

  return FIRST_ARTICLES.map(([name, type, cover, hoursAgo, viewCount, likes]) => {
    // The first line becomes the title, without its tags; the others become the content, behind
    // the shared style.
    const [headline, ...paragraphs] = readFileSync(`${FOLDER}/${name}.html`, 'utf8').split('\n');
    const publishedAt = now - hoursAgo * HOUR_MS;
    const comments = seedComments(FIRST_COMMENTS[name] ?? [], {
      authors,
      nextId: () => nextId('article comments'),
      publishedAt,
    });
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
