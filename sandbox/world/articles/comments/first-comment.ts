/*
 * Ties lists of comments to article names; any may be absent.
 */
import type { FirstComment } from '../../comments/first-comment';
import type { ArticleName } from '../first-articles';

export type FirstComments = { [name in ArticleName]?: FirstComment[] };
