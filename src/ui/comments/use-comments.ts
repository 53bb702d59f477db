import type { Comment } from '@/services/api/comment';
import { usePaginatedList } from '@/ui/paged-list';
import { toggleCommentLike } from './toggle-comment-like';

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
      return { ...page, hasMore: page.list.length === pageSize };
    },
    getItemKey: ({ commentId }) => commentId,
    pageSize: PAGE_SIZE,
    quiet: true,
  });

  const like = (commentId: string) =>
    list.changeItems((comments) => toggleCommentLike(comments, commentId), likeComment(commentId));

  return { list, total: list.total ?? 0, like, refresh: list.reload };
}
