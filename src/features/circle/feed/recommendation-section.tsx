import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  c,
  circleLayout,
  circleTypography,
  type FeedTab,
} from '@/features/circle/look/circle-tokens';
import { ListEmptyState } from '@/ui/list-empty-state';
import { InlineLoading, SectionLoading } from '@/ui/loading';
import { FeedColumn, type NearRange } from './feed-column';
import { type CircleFeedItem, splitFeedColumns } from './feed-item';
import { usePublishPostList } from './use-publish-post-list';

export interface RecommendationHandle {
  /** Does nothing while it can't: it may be called at each move near the page's end. */
  loadMore: () => void;
  /** Loads the first page again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
  /** Told what the page shows, in points from the top of the feed. */
  follow: (top: number, height: number) => void;
}

interface RecommendationSectionProps {
  activeTab: FeedTab;
  cardWidth: number;
  /** Of the district where the person is; empty until that is known. */
  cityCode: string;
  isEndNear: () => boolean;
  onCardPress?: (item: CircleFeedItem) => void;
  ref?: Ref<RecommendationHandle>;
}

/** What the community shows, in two columns. */
export function RecommendationSection({ cityCode, ...props }: RecommendationSectionProps) {
  const usedCode = props.activeTab === 'local' ? cityCode : '';
  // Another tab or city starts anew, and what comes late for this one is dropped.
  return <PostFeed {...props} cityCode={usedCode} key={`${props.activeTab} ${usedCode}`} />;
}

const EMPTY_TEXTS: Record<FeedTab, string> = {
  recommend: '暂时没有推荐内容',
  local: '同城暂时还没有新内容',
};

const EVERYTHING: NearRange = { from: 0, to: Number.POSITIVE_INFINITY };

function PostFeed({
  activeTab,
  cardWidth,
  cityCode,
  isEndNear,
  onCardPress,
  ref,
}: RecommendationSectionProps) {
  const list = usePublishPostList(activeTab, cityCode, isEndNear);
  const { items, hasMore, initialLoading, loadingMore, error, loadMore, refresh, retry } = list;
  const columns = useMemo(() => splitFeedColumns(items), [items]);
  const [near, setNear] = useState(EVERYTHING);

  function follow(top: number, height: number) {
    // In steps, so that few moves draw anything.
    const step = height / 2;
    const from = Math.floor(top / step) * step - height;
    if (from !== near.from) setNear({ from, to: from + step + 3 * height });
  }
  useImperativeHandle(ref, () => ({ loadMore, refresh, follow }));

  if (items.length === 0) {
    const isUnplaced = activeTab === 'local' && !cityCode;
    return (
      <View style={styles.notice}>
        {initialLoading && !isUnplaced ? (
          <SectionLoading />
        ) : error ? (
          <ListEmptyState error={error} onRetry={retry} />
        ) : (
          <Text style={styles.text}>{EMPTY_TEXTS[activeTab]}</Text>
        )}
      </View>
    );
  }
  return (
    <View style={styles.feed}>
      <View style={styles.columns}>
        {columns.map((column, side) => (
          <FeedColumn
            items={column}
            // biome-ignore lint/suspicious/noArrayIndexKey: left and right.
            key={side}
            near={near}
            onCardPress={onCardPress}
            width={cardWidth}
          />
        ))}
      </View>
      <View style={styles.end}>
        {loadingMore ? <InlineLoading /> : !hasMore && <Text style={styles.text}>没有更多了</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { minHeight: 180, justifyContent: 'center' },
  text: { ...circleTypography.body, color: c.textSec, textAlign: 'center' },
  feed: { paddingTop: 12, paddingHorizontal: circleLayout.pagePadding },
  columns: { flexDirection: 'row', gap: circleLayout.feedColumnGap },
  // The next page's mark has its place, so that the feed's length doesn't change with it.
  end: { minHeight: 60, justifyContent: 'center' },
});
