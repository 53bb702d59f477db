/*
 * Picks between a press area for another try and the shared list footer, going by the state of the
 * paginated list.
 */
import { StyleSheet, Text } from 'react-native';
import type { ArticleComment } from '@/services/api/article-comment';
import { ListLoadMoreFooter, type PaginatedListState } from '@/ui/paged-list';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';

/** Tells below the comments how their loading goes. */
export function CommentFooter({ list }: { list: PaginatedListState<ArticleComment> }) {
  const { items, hasMore, initialLoading, loadingMore, error, moreFailed, retry, loadMore } = list;
  const isEmpty = items.length === 0;
  const isLoading = initialLoading || loadingMore;

  // With no rows `error` decides and a press starts over with `retry`; with rows only `moreFailed`
  // does, and a press repeats `loadMore`. A load under way hides the message, so it can't be
  // pressed twice.
  if (!isLoading && (isEmpty ? error : moreFailed)) {
    return (
      <PressArea onPress={isEmpty ? retry : loadMore} style={styles.retry}>
        <Text style={pageText.caption}>留言加载失败，点击重试</Text>
      </PressArea>
    );
  }
  return (
    <ListLoadMoreFooter
      endText="— 没有更多了 —"
      hasItems={!isEmpty}
      hasMore={hasMore}
      loadingMore={isLoading}
      loadingText=""
    />
  );
}

const styles = StyleSheet.create({
  retry: { minHeight: layout.minTouchTarget, alignItems: 'center', justifyContent: 'center' },
});
