/*
 * Shows one video with its post laid over it, and takes it from a missing credential to playing or
 * failing. The player's source is derived from `item`. Without one, the watched cell asks for a
 * credential and hands the completed item up, and the owner passes it back down. The cell itself
 * keeps only the last failure, tied to the source that failed.
 */
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { getErrorText } from '@/core/http';
import { toPlayerSource } from '@/features/publishing/player/player-source';
import { VideoWaiting } from '@/features/publishing/player/video-waiting';
import { VodPlayerView } from '@/features/publishing/player/vod-player-view';
import { useNewest } from '@/hooks/use-newest';
import { useAppWidth } from '@/platform/app-frame';
import { onNetworkReturn } from '@/platform/network-return';
import type { VodPostItem } from '@/services/vod/feed-item';
import { ensureVodFeedItemPlayAuth, forgetPlayAuth } from '@/services/vod/play-auth';
import { overVideo } from './over-video';
import type { ChangeSocial } from './use-change-social';
import { usePostActions } from './use-post-actions';
import { VideoRetry } from './video-retry';
import { VodFeedSocialOverlay } from './vod-feed-social-overlay';

interface VodFeedItemCellProps {
  item: VodPostItem;
  pageHeight: number;
  bottomInset: number;
  /** Its page is the one that is watched. */
  isCurrent: boolean;
  /** Something else lies in front of the videos. */
  isCovered: boolean;
  /**
   * Also gets the item with its token taken out, on a retry. The owner has to store both kinds, or
   * the cell never sees a new source.
   */
  onPlayAuthReady: (item: VodPostItem) => void;
  onSocialChange: ChangeSocial;
  onCommentPress: (item: VodPostItem) => void;
}

/** One video with its post, as large as the page. */
export const VodFeedItemCell = memo(function VodFeedItemCell({
  item,
  pageHeight,
  bottomInset,
  isCurrent,
  isCovered,
  onPlayAuthReady,
  onSocialChange,
  onCommentPress,
}: VodFeedItemCellProps) {
  const width = useAppWidth();
  const isWatched = isCurrent && !isCovered;
  const { like, favorite } = usePostActions(item.social.postId, onSocialChange);
  const source = useMemo(() => toPlayerSource(item), [item]);
  // A changed item makes a new source object, but equal contents give the same key, so the player
  // isn't mounted anew. Without a source the key is undefined.
  const sourceKey = JSON.stringify(source);
  // A failed request for a credential is kept with an undefined key, and so counts until there is
  // a source.
  const [failure, setFailure] = useState<{ sourceKey?: string; text: string }>();
  const setError = useCallback((text: string) => setFailure({ sourceKey, text }), [sourceKey]);
  const clearError = useCallback(() => setFailure(undefined), []);
  // With another credential the video has yet to fail.
  const hasFailed = failure !== undefined && failure.sourceKey === sourceKey;

  /** Asks for another credential: the last one may be why it failed. */
  function retry() {
    // Runs whenever the cell comes to be watched or the network returns, so a video that hasn't
    // failed must keep its credential.
    if (!hasFailed) return;
    forgetPlayAuth(item.vid);
    clearError();
    onPlayAuthReady({ ...item, playAuthToken: undefined });
  }

  // A video that failed before, such as without a network, starts anew for whoever comes to it.
  const newestRetry = useNewest(retry);
  // The ref keeps `retry` out of the dependencies. As one of them it would rerun this after each
  // failure, and retry without end.
  useEffect(() => {
    if (!isWatched) return;
    newestRetry.current();
    return onNetworkReturn(() => newestRetry.current());
  }, [isWatched]);

  // A failed request isn't repeated by itself, since nothing it depends on changes; a retry hands
  // up a new item, which starts it again. `onPlayAuthReady` has to stay the same function between
  // renders, or each one would ask anew.
  useEffect(() => {
    if (!isWatched || source) return;
    let isWanted = true;
    ensureVodFeedItemPlayAuth(item).then(
      (ready) => isWanted && onPlayAuthReady(ready),
      (reason) => isWanted && setError(getErrorText(reason, '获取播放凭证失败')),
    );
    // An answer that comes after the cell was left, or for an older item, is dropped.
    return () => {
      isWanted = false;
    };
  }, [isWatched, item, source, onPlayAuthReady, setError]);

  // `VideoRetry` lies over the player but under the post, whose buttons are drawn above it.
  return (
    <View style={[styles.page, { width, height: pageHeight }]}>
      {source ? (
        <VodPlayerView
          active={isCurrent}
          isCovered={isCovered}
          key={sourceKey}
          loop
          onDoubleTap={like}
          onError={setError}
          onPrepared={clearError}
          playerStyle={{ width, height: pageHeight }}
          showControls
          source={source}
          style={styles.player}
        />
      ) : (
        !hasFailed && <VideoWaiting label="正在加载视频…" />
      )}
      {hasFailed && <VideoRetry onPress={retry} />}
      <VodFeedSocialOverlay
        bottomInset={bottomInset}
        onCommentPress={() => onCommentPress(item)}
        onFavorite={favorite}
        onLike={like}
        social={item.social}
        title={item.title}
      />
      {hasFailed && (
        <Text
          numberOfLines={2}
          style={[overVideo.text, styles.error, { bottom: bottomInset + 110 }]}
        >
          {failure.text}
        </Text>
      )}
    </View>
  );
});

/**
 * The error text lets touches through to what lies beneath it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#000' },
  // The picture's own corners would be cut.
  player: { borderRadius: 0 },
  error: {
    position: 'absolute',
    right: 88,
    left: 15,
    color: '#FFB4B4',
    fontSize: 13,
    pointerEvents: 'none',
  },
});
