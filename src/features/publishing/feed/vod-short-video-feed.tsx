import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { VodPostItem } from '@/services/vod/feed-item';
import { palette } from '@/ui/theme';
import { useAppVisible } from '@/ui/use-app-visible';
import { PageColumn } from './page-column';
import { type ChangeItems, useChangeSocial } from './use-change-social';
import { useFeedStrategy } from './use-feed-strategy';
import { usePlayAuths } from './use-play-auths';
import { VodFeedItemCell } from './vod-feed-item-cell';

interface VodShortVideoFeedProps {
  items: VodPostItem[];
  /** Gets each change as a function of the newest list. */
  changeItems: ChangeItems;
  pageHeight: number;
  bottomInset?: number;
  initialScrollIndex?: number;
  hasMore?: boolean;
  loadingMore?: boolean;
  onCurrentChange?: (item: VodPostItem, index: number) => void;
  onLoadMore?: () => void;
  onCommentPress: (item: VodPostItem) => void;
}

/** Videos that fill the screen, one to a page. */
export function VodShortVideoFeed({
  items,
  changeItems,
  pageHeight,
  bottomInset = 0,
  initialScrollIndex = 0,
  hasMore = false,
  loadingMore = false,
  onCurrentChange,
  onLoadMore,
  onCommentPress,
}: VodShortVideoFeedProps) {
  const [watched, setWatched] = useState({ id: '', index: initialScrollIndex });
  const found = items.findIndex(({ id }) => id === watched.id);
  const current = found < 0 ? Math.min(watched.index, items.length - 1) : found;
  const item = items[current];
  if (item && found < 0) setWatched({ id: item.id, index: current });

  const isFocused = useIsFocused();
  const isAppVisible = useAppVisible();
  const error = useFeedStrategy(items);
  const addPlayAuths = usePlayAuths(items, current, changeItems);
  const addPlayAuth = useCallback((ready: VodPostItem) => addPlayAuths([ready]), [addPlayAuths]);
  const changeSocial = useChangeSocial(changeItems);

  const tellCurrent = useEffectEvent(() => item && onCurrentChange?.(item, current));
  const watchedId = item?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each place of an entry.
  useEffect(() => {
    tellCurrent();
  }, [watchedId, current]);

  const loadMore = useEffectEvent(() => !loadingMore && onLoadMore?.());
  const isAtEnd = items.length > 0 && current === items.length - 1 && hasMore;
  useEffect(() => {
    if (isAtEnd) loadMore();
  }, [isAtEnd]);

  if (error) return <FeedText text={error} />;
  if (!item) return <FeedText text="暂无视频内容" />;
  return (
    <PageColumn
      current={current}
      footer={loadingMore && <MoreSpinner height={pageHeight * 0.15} />}
      ids={items.map(({ id }) => id)}
      onCurrentChange={(index) => setWatched({ id: items[index].id, index })}
      pageHeight={pageHeight}
      renderPage={(index) => (
        <VodFeedItemCell
          bottomInset={bottomInset}
          isCurrent={index === current}
          isInFront={isFocused && isAppVisible}
          item={items[index]}
          onCommentPress={onCommentPress}
          onPlayAuthReady={addPlayAuth}
          onSocialChange={changeSocial}
          pageHeight={pageHeight}
        />
      )}
    />
  );
}

const FeedText = ({ text }: { text: string }) => (
  <View style={styles.middle}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const MoreSpinner = ({ height }: { height: number }) => (
  <View style={[styles.more, { height }]}>
    <ActivityIndicator color={palette.white} size="small" />
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  text: { color: palette.white, fontSize: 15 },
  more: { alignItems: 'center', justifyContent: 'center' },
});
