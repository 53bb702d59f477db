import { useLayoutEffect } from 'react';
import { fetchArticleCommentList, likeComment } from '@/services/api/article-comment';
import { usePaginatedList } from '@/ui/paged-list';
import { toggleCommentLike } from './toggle-comment-like';

const PAGE_SIZE = 20;

/** What people say about an article. */
export function useArticleComments(articleId: string, viewerId?: string) {
  const list = usePaginatedList({
    autoLoad: false,
    async fetchPage(pageNum, pageSize) {
      const query = { articleId, userId: viewerId, pageNum, pageSize };
      const page = await fetchArticleCommentList(query);
      return { ...page, hasMore: page.list.length === pageSize };
    },
    filter: articleId,
    getItemKey: ({ commentId }) => commentId,
    pageSize: PAGE_SIZE,
    quiet: true,
  });
  const { reload, changeItems } = list;

  // Begins before anything is drawn, or the list would read as empty for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each article has comments of its own.
  useLayoutEffect(() => {
    reload();
  }, [articleId, reload]);

  function like(commentId: string) {
    changeItems((comments) => toggleCommentLike(comments, commentId));
    // A like that fails is put right by the next load.
    likeComment(commentId).catch(() => {});
  }

  return { list, total: list.total ?? 0, like, refresh: reload };
}
