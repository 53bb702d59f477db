/*
 * Plays a single video to try out playback by id and token. `fetchFirstVideo` gets the item and
 * its token in one go, and `useRecord` turns that into the loading, error and data states which
 * the page shows. The description of the endpoints at the bottom shows in each of these states.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ApiError } from '@/core/http';
import { VodPlayerView } from '@/features/publishing/player/vod-player-view';
import { useRecord } from '@/hooks/use-record';
import { fetchVodVideoPage, VOD_PLAY_AUTH_PATH, VOD_VIDEO_LIST_PATH } from '@/services/api/vod';
import { ensureVodFeedItemPlayAuth } from '@/services/vod/play-auth';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { DemoCard } from './demo-card';
import { DemoScreen } from './demo-screen';

/** One player, with the first video of the backend's list. */
export function VodPlayerDemoPage() {
  // The player is mounted only when the item has a token, since its source needs both the vid and
  // the token.
  const {
    data: item,
    loading,
    error,
  } = useRecord(fetchFirstVideo, [], { failureText: '加载视频失败' });
  return (
    <DemoScreen title="点播播放">
      <Text style={pageText.secondary}>Vid 模式：从后台拉取列表并请求 playAuthToken 播放。</Text>
      {loading && (
        <View style={styles.waiting}>
          <ActivityIndicator color={firstLevelTheme.accent} />
          <Text style={pageText.caption}>正在加载视频…</Text>
        </View>
      )}
      {error && (
        <SectionCard>
          <Text style={styles.error}>{error}</Text>
        </SectionCard>
      )}
      {item?.playAuthToken && (
        <>
          <Text style={pageText.caption}>
            {item.title}
            {'\n'}vid: {item.vid}
          </Text>
          <VodPlayerView
            source={{ mode: 'vid', vid: item.vid, playAuthToken: item.playAuthToken }}
          />
        </>
      )}
      <DemoCard title="接口说明">
        <Text style={pageText.caption}>列表：GET {VOD_VIDEO_LIST_PATH}</Text>
        <Text style={pageText.caption}>
          凭证：POST {VOD_PLAY_AUTH_PATH} body: {'{ vid }'}
        </Text>
        <Text style={pageText.caption}>字段：vid、playAuthToken、expireSeconds</Text>
      </DemoCard>
    </DemoScreen>
  );
}

/**
 * Asks for page 1 with a page size of 1, then hands that entry on for its play token. What comes
 * back from that second step, not the bare list entry, is what the page plays.
 */
async function fetchFirstVideo() {
  const { list } = await fetchVodVideoPage(1, 1);
  // Without this check an empty list would pass `undefined` on to the token step. Throwing makes
  // it a failed load with a message of its own.
  if (list.length === 0) throw new ApiError(0, '后台视频列表为空');
  return ensureVodFeedItemPlayAuth(list[0]);
}

const styles = StyleSheet.create({
  waiting: {
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  error: { ...pageText.secondary, color: firstLevelTheme.danger },
});
