import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  VodFeedCommentSheet,
  type VodFeedCommentSheetHandle,
} from '@/features/publishing/comment-sheet/vod-feed-comment-sheet';
import { useAppHeight } from '@/platform/app-frame';
import type { VodPostItem } from '@/services/vod/feed-item';
import { palette } from '@/ui/theme';
import { useAppVisible } from '@/ui/use-app-visible';
import { PageColumn } from './page-column';
import { type ChangeItems, useChangeSocial } from './use-change-social';
import { useFeedStrategy } from './use-feed-strategy';
import { usePlayAuths } from './use-play-auths';
import { useWatchedVideo } from './use-watched-video';
import { VodFeedItemCell } from './vod-feed-item-cell';

interface VodShortVideoFeedProps {
  items: VodPostItem[];
  /** Gets each change as a function of the newest list. */
  changeItems: ChangeItems;
  initialScrollIndex?: number;
  hasMore: boolean;
  loadingMore: boolean;
  onCurrentChange?: (item: VodPostItem, index: number) => void;
  onLoadMore: () => void;
}

/** Videos that fill the screen, one to a page, with what people say of them. */
export function VodShortVideoFeed({
  items,
  changeItems,
  initialScrollIndex = 0,
  hasMore,
  loadingMore,
  onCurrentChange,
  onLoadMore,
}: VodShortVideoFeedProps) {
  const { current, item, watch } = useWatchedVideo(items, initialScrollIndex);
  const isFocused = useIsFocused();
  const isAppVisible = useAppVisible();
  const error = useFeedStrategy(items);
  const addPlayAuths = usePlayAuths(items, current, changeItems);
  const addPlayAuth = useCallback((ready: VodPostItem) => addPlayAuths([ready]), [addPlayAuths]);
  const changeSocial = useChangeSocial(changeItems);
  const sheet = useRef<VodFeedCommentSheetHandle>(null);
  const openComments = useCallback(({ social }: VodPostItem) => sheet.current?.open(social), []);
  const pageHeight = useAppHeight();
  const { bottom } = useSafeAreaInsets();

  const tellCurrent = useEffectEvent(() => item && onCurrentChange?.(item, current));
  const watchedId = item?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each place of an entry.
  useEffect(() => {
    tellCurrent();
  }, [watchedId, current]);

  const loadMore = useEffectEvent(() => !loadingMore && onLoadMore());
  const isAtEnd = items.length > 0 && current === items.length - 1 && hasMore;
  useEffect(() => {
    if (isAtEnd) loadMore();
  }, [isAtEnd]);

  if (error) return <FeedText text={error} />;
  if (!item) return <FeedText text="暂无视频内容" />;
  return (
    <>
      <PageColumn
        current={current}
        footer={loadingMore && <MoreSpinner height={pageHeight * 0.15} />}
        ids={items.map(({ id }) => id)}
        onCurrentChange={watch}
        pageHeight={pageHeight}
        renderPage={(index) => (
          <VodFeedItemCell
            bottomInset={bottom}
            isCurrent={index === current}
            isInFront={isFocused && isAppVisible}
            item={items[index]}
            onCommentPress={openComments}
            onPlayAuthReady={addPlayAuth}
            onSocialChange={changeSocial}
            pageHeight={pageHeight}
          />
        )}
      />
      <VodFeedCommentSheet ref={sheet} />
    </>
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
