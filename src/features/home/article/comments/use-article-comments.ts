import { useState } from 'react';
import { type ArticleComment, fetchArticleCommentList } from '@/services/api/article-comment';
import { toPageResult } from '@/services/api/paging';
import { usePaginatedList } from '@/ui/paged-list';

/** What people say about an article. */
export function useArticleComments(articleId: string, viewerId?: string) {
  const [total, setTotal] = useState(0);
  const list = usePaginatedList({
    pageSize: 20,
    quiet: true,
    getItemKey: ({ commentId }: ArticleComment) => commentId,
    async fetchPage(pageNum, pageSize) {
      const page = await fetchArticleCommentList({
        articleId,
        userId: viewerId,
        pageNum,
        pageSize,
      });
      setTotal(page.total);
      return toPageResult(page, pageNum, pageSize);
    },
  });
  return { list, total, like(_commentId: string) {}, refresh: list.reload };
}
