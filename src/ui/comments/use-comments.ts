/*
 * Keeps a paged list of comments with their replies, and shows a like before the server confirms
 * it. Paging and undoing are left to `usePaginatedList`; this hook supplies the requests and the
 * change to make.
 */
import type { Comment } from '@/services/api/comment';
import { toggleLike } from '@/ui/likes';
import { usePaginatedList } from '@/ui/paged-list';
import { changeComment } from './change-comment';

const PAGE_SIZE = 20;

interface CommentsOptions {
  fetchPage: (page: { pageNum: number; pageSize: number }) => Promise<{
    list: Comment[];
    total: number;
  }>;
  likeComment: (commentId: string) => Promise<unknown>;
}

/** What people say of an article or a post. */
export function useComments({ fetchPage, likeComment }: CommentsOptions) {
  const list = usePaginatedList({
    async fetchPage(pageNum, pageSize) {
      const page = await fetchPage({ pageNum, pageSize });
      // 20 of 20 rows promise another page, 7 of 20 end the list; `total` has no say.
      return { ...page, hasMore: page.list.length === pageSize };
    },
    getItemKey: ({ commentId }) => commentId,
    pageSize: PAGE_SIZE,
    quiet: true,
    about: 'comments',
  });

  const like = (commentId: string) =>
    list.changeItems(
      (comments) => changeComment(comments, commentId, toggleLike),
      likeComment(commentId),
    );

  return { list, total: list.total ?? 0, like, refresh: list.reload };
}
