import type { ArticleComment } from '@/services/api/article-comment';
import { ListLoadMoreFooter, type PaginatedListState } from '@/ui/paged-list';

/** Ends the list of comments. */
export function CommentFooter({ list }: { list: PaginatedListState<ArticleComment> }) {
  const { hasMore, initialLoading, items, loadingMore } = list;
  return (
    <ListLoadMoreFooter
      hasItems={items.length > 0}
      hasMore={hasMore}
      loadingMore={initialLoading || loadingMore}
    />
  );
}
