/*
 * Draws the grouped tiles in a scrolling page, with pull to refresh, loading of further pages and
 * a state for when there is nothing to show. The tiles come from `groups`, while `list` supplies
 * the loading state and the calls to refresh, retry and go on. Scrolling near the end asks for the
 * next page through the two hooks for the list's end.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWidth } from '@/platform/app-frame';
import type { PublishPost } from '@/services/api/publish';
import { Heading } from '@/ui/heading';
import { ListEmptyState, listEmptyContentStyle } from '@/ui/list-empty-state';
import { ListRefreshControl } from '@/ui/list-refresh-control';
import { BarPage } from '@/ui/page-frame/bar-page';
import {
  ListLoadMoreFooter,
  type PaginatedListState,
  useNextPageAtEnd,
  useScrollEnd,
} from '@/ui/paged-list';
import { layout, spacing } from '@/ui/theme';
import type { DateGroup } from './group-by-date';
import type { PostCardItem } from './post-card-item';
import { PostTile } from './post-tile';

interface PostListProps {
  title: string;
  /**
   * Expected in display order and without empty groups, as `groupByDate` returns them: each one
   * gets a heading here, and no group at all means an empty page.
   */
  groups: DateGroup<PostCardItem>[];
  list: PaginatedListState<PublishPost>;
  onItemPress: (item: PostCardItem) => void;
  onLikePress: (item: PostCardItem) => void;
}

/** So near the end the next page is asked for. */
const NEXT_PAGE_DISTANCE = 200;
/**
 * Used both in the grid and in the width of a tile. The two have to agree, or the third tile no
 * longer fits its row.
 */
const GAP = 1.5;

/** The covers of posts, three to a row, below the days to which they belong. */
export function PostList({ title, groups, list, onItemPress, onLikePress }: PostListProps) {
  const { initialLoading, loadingMore, error, hasMore, refreshing, refresh, retry } = list;
  // Three tiles leave two gaps, and the page padding falls on both sides. With a width of 375 and
  // a padding of 16, that would be (375 − 32 − 3) / 3 = 113.3.
  const tileWidth = (useAppWidth() - 2 * layout.pagePadding - 2 * GAP) / 3;
  const { bottom } = useSafeAreaInsets();
  // The two hooks need each other: `loadMore` is made from `isEndNear`, and the callback calls
  // `loadMore`. Naming it before its declaration works only because the callback runs on
  // scrolling, after this render has passed the line below; called during render it would throw.
  const { events, isEndNear } = useScrollEnd(NEXT_PAGE_DISTANCE, (place) => {
    if (place.isEndNear) loadMore();
  });
  const loadMore = useNextPageAtEnd(list, isEndNear);
  // Also true while an error is set, so the error replaces tiles that are already loaded. The same
  // flag stretches the content for the empty state and hides the footer.
  const isEmpty = initialLoading || error !== null || groups.length === 0;

  return (
    <BarPage title={title} tone="light">
      <ScrollView
        {...events}
        contentContainerStyle={[
          { paddingBottom: bottom + spacing.md },
          isEmpty && listEmptyContentStyle,
        ]}
        refreshControl={<ListRefreshControl onRefresh={refresh} refreshing={refreshing} />}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
      >
        {isEmpty ? (
          <ListEmptyState error={error} loading={initialLoading} onRetry={retry} />
        ) : (
          groups.map(({ date, items }) => (
            <View key={date} style={styles.group}>
              <Heading style={styles.date} title={date} />
              <View style={styles.grid}>
                {items.map((item) => (
                  <PostTile
                    item={item}
                    key={item.id}
                    onLikePress={onLikePress}
                    onPress={onItemPress}
                    width={tileWidth}
                  />
                ))}
              </View>
            </View>
          ))
        )}
        {!isEmpty && <ListLoadMoreFooter hasItems hasMore={hasMore} loadingMore={loadingMore} />}
      </ScrollView>
    </BarPage>
  );
}

/**
 * The padding of `group` is the one taken off twice in `tileWidth`; change them together. The rows
 * come about by wrapping alone, so three to a row rests on that width.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: layout.pagePadding },
  date: { paddingVertical: spacing.sm },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});
