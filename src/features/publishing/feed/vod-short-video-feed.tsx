/*
 * Joins the feed's hooks to the column of pages that shows it. The list belongs to the caller:
 * `items` comes in, and play tokens and social changes go back through `changeItems`.
 * `useWatchedVideo` holds which page is current; `PageColumn` reports a new one to `watch`, and
 * from that follow the cell that is current, the caller's `onCurrentChange` and the loading at
 * both ends.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  VodFeedCommentSheet,
  type VodFeedCommentSheetHandle,
} from '@/features/publishing/comment-sheet/vod-feed-comment-sheet';
import { VideoWaiting } from '@/features/publishing/player/video-waiting';
import { useInFront } from '@/hooks/use-in-front';
import { useAppHeight } from '@/platform/app-frame';
import type { VodPostItem } from '@/services/vod/feed-item';
import { palette } from '@/ui/theme';
import { PageColumn } from './page-column';
import { type ChangeItems, useChangeSocial } from './use-change-social';
import { useFeedStrategy } from './use-feed-strategy';
import { useMoreVideos } from './use-more-videos';
import { usePlayAuths } from './use-play-auths';
import { useWatchedVideo } from './use-watched-video';
import { VideoFailure } from './video-page';
import { VodFeedItemCell } from './vod-feed-item-cell';

interface VodShortVideoFeedProps {
  items: VodPostItem[];
  /** Gets each change as a function of the newest list. */
  changeItems: ChangeItems;
  initialScrollIndex?: number;
  onCurrentChange?: (item: VodPostItem) => void;
  /** There are others behind the last one. */
  hasMore: boolean;
  /** Tells whether there was an answer, as does `onLoadPrev`. */
  onLoadMore: () => Promise<boolean>;
  /** There are others in front of the first one. */
  hasMorePrev?: boolean;
  onLoadPrev?: () => Promise<boolean>;
}

/** Videos that fill the screen, one to a page, with what people say of them. */
export function VodShortVideoFeed({
  items,
  changeItems,
  initialScrollIndex = 0,
  onCurrentChange,
  hasMore,
  onLoadMore,
  hasMorePrev = false,
  onLoadPrev = async () => false,
}: VodShortVideoFeedProps) {
  // `item` can be missing, as with an empty list, so what follows must allow for that until the
  // checks before the last return.
  const { current, item, watch } = useWatchedVideo(items, initialScrollIndex);
  const isInFront = useInFront();
  const error = useFeedStrategy(items);
  const addPlayAuths = usePlayAuths(items, current, changeItems);
  // Wraps the one item in a list for `addPlayAuths`, and stays the same function as long as that
  // does, so the cells aren't given a new one at each render.
  const addPlayAuth = useCallback((ready: VodPostItem) => addPlayAuths([ready]), [addPlayAuths]);
  const changeSocial = useChangeSocial(changeItems);
  const sheet = useRef<VodFeedCommentSheetHandle>(null);
  // The sheet is mounted by the last return alone. Until then the ref is null and this does
  // nothing.
  const openComments = useCallback(({ social }: VodPostItem) => sheet.current?.open(social), []);
  const pageHeight = useAppHeight();
  const { bottom } = useSafeAreaInsets();

  // Reads the newest `item` and callback when it is called, so neither has to be a dependency of
  // the effect below. Without an item nothing is told.
  const tellCurrent = useEffectEvent(() => item && onCurrentChange?.(item));
  // The id stands for the entry. A like gives a new item object with the same id, and that must
  // not be told as another video.
  const watchedId = item?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each entry.
  useEffect(() => {
    tellCurrent();
  }, [watchedId]);

  // Each end is asked for when its own last page is the current one: with five items that is index
  // 0 for `before` and 4 for `after`. With a single item both can hold at once.
  const before = useMoreVideos(hasMorePrev && current === 0, onLoadPrev);
  const after = useMoreVideos(hasMore && current === items.length - 1, onLoadMore);
  // Runs on `onTurn` of the column. It takes no direction from there, so both ends are told.
  function tryToTurn() {
    before.askAgain();
    after.askAgain();
  }

  // The order of these checks counts. An error hides the videos even if there are some; then,
  // without an item, loading comes before the offer to try again, and that before the plain
  // statement that there is nothing.
  if (error) return <FeedText text={error} />;
  if (!item && after.loading) return <VideoWaiting label="正在加载视频…" />;
  if (!item && hasMore) {
    return <VideoFailure action="重试" onPress={after.askAgain} text="暂无视频内容" />;
  }
  if (!item) return <FeedText text="暂无视频内容" />;
  // From here on there is an item. `ids` and `renderPage` both go by the index in `items`, so page
  // and cell must keep the same order.
  return (
    <>
      <PageColumn
        current={current}
        footer={hasMore && <MoreVideos height={pageHeight * 0.15} loading={after.loading} />}
        ids={items.map(({ id }) => id)}
        onCurrentChange={watch}
        onTurn={tryToTurn}
        pageHeight={pageHeight}
        renderPage={(index) => (
          <VodFeedItemCell
            bottomInset={bottom}
            isCovered={!isInFront}
            isCurrent={index === current}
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

interface MoreVideosProps {
  /**
   * The feed gives 0.15 of the page height, so 120 on a page of 800.
   */
  height: number;
  loading: boolean;
}

/** Below the last video. Whoever pulls that up sees it, and asks again. */
const MoreVideos = ({ height, loading }: MoreVideosProps) => (
  <View style={[styles.more, { height }]}>
    {loading ? (
      <ActivityIndicator color={palette.white} size="small" />
    ) : (
      <Text style={styles.text}>上滑加载更多</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  text: { color: palette.white, fontSize: 15 },
  more: { alignItems: 'center', justifyContent: 'center' },
});
