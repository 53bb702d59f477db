/*
 * Joins the paginated list with the comment API for one article and one viewer. The list state
 * holds the rows; likes change them in place, and a refresh is the list's own reload.
 */
import { fetchArticleCommentList, likeComment } from '@/services/api/article-comment';
import { usePaginatedList } from '@/ui/paged-list';
import { toggleCommentLike } from './toggle-comment-like';

const PAGE_SIZE = 20;

/** What people say about an article. */
export function useArticleComments(articleId: string, viewerId?: string) {
  const list = usePaginatedList({
    async fetchPage(pageNum, pageSize) {
      const query = { articleId, userId: viewerId, pageNum, pageSize };
      const page = await fetchArticleCommentList(query);
      // A full page of 20 promises another, 7 rows end the list. With exactly 20 comments one more
      // request finds an empty page.
      return { ...page, hasMore: page.list.length === pageSize };
    },
    getItemKey: ({ commentId }) => commentId,
    pageSize: PAGE_SIZE,
    quiet: true,
  });

  function like(commentId: string) {
    // The row changes before the request goes out, so the press shows without waiting.
    list.changeItems((comments) => toggleCommentLike(comments, commentId));
    // A like that fails is put right by the next load.
    likeComment(commentId).catch(() => {});
  }

  return { list, total: list.total ?? 0, like, refresh: list.reload };
}
