/*
 * Chooses what stands under the list of comments: a line to press after a failed load, or else the
 * list's usual footer for loading, more to come and the end.
 */
import { StyleSheet, Text } from 'react-native';
import type { Comment } from '@/services/api/comment';
import { ListLoadMoreFooter, type PaginatedListState } from '@/ui/paged-list';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';
import type { CommentKind } from './comment-kind';

interface CommentFooterProps extends Pick<CommentKind, 'name'> {
  list: PaginatedListState<Comment>;
}

/** Tells below the comments how their loading goes. */
export function CommentFooter({ name, list }: CommentFooterProps) {
  const { items, hasMore, initialLoading, loadingMore, error, moreError, retry, loadMore } = list;
  const isEmpty = items.length === 0;
  // The first page and later ones count alike, so the footer shows either as loading.
  const isLoading = initialLoading || loadingMore;

  // An empty list looks at the error of the first load and retries that; a filled one looks at
  // moreError and asks for the next page. With 20 comments shown, a set error alone therefore
  // brings no retry line.
  if (!isLoading && (isEmpty ? error : moreError)) {
    return (
      <PressArea onPress={isEmpty ? retry : loadMore} style={styles.retry}>
        <Text style={pageText.caption}>{name}加载失败，点击重试</Text>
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
