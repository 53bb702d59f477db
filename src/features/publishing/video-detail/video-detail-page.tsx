/*
 * Shows a window of videos that starts at the post named in the route and can grow in both
 * directions. The window hook owns the items; the feed draws them and reports back which one is
 * current and when it needs more at either end. The item being watched drives the view count and
 * the report button in the corner. Changes to a post go back through the same items, so the feed
 * draws what was changed.
 */
import { StyleSheet, Text } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useChangeSocial } from '@/features/publishing/feed/use-change-social';
import { VideoFailure, VideoPage } from '@/features/publishing/feed/video-page';
import { VodShortVideoFeed } from '@/features/publishing/feed/vod-short-video-feed';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { userModel } from '@/session';
import { useReportAuthor } from '@/ui/comments/use-report-author';
import { PageLoading } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';
import { useCountView } from './use-count-view';
import { useVideoWindow } from './use-video-window';

/** A video post, from which one swipes on to others. */
export function VideoDetailPage() {
  // A route without a post id passes an empty string on to the hook, not undefined.
  const { postId = '' } = useRouteParams<'/circle/video-detail'>();
  const videos = useVideoWindow(postId);
  const changeSocial = useChangeSocial(videos.changeItems);
  const { window, watched, error } = videos;
  // Merges the count into the social data of that one post and leaves its other fields as they
  // were.
  useCountView(watched?.id, (id, viewCount) =>
    changeSocial(id, (social) => ({ ...social, viewCount })),
  );

  // Comes before the check for items, or a window still loading would be shown as a failure.
  if (videos.loading) {
    return (
      <VideoPage>
        <PageLoading loadingText="加载中…" variant="white" />
      </VideoPage>
    );
  }
  // Covers both a missing window and an empty one, so the code below can rely on at least one
  // item.
  if (!window?.items.length) {
    return (
      <VideoPage>
        <VideoFailure action="返回" onPress={goBack} text={error ?? '暂无可播放的视频'} />
      </VideoPage>
    );
  }
  // The feed names its current item on each change, and the report button follows it, so a report
  // concerns the video on screen.
  return (
    <VideoPage right={watched && <ReportButton social={watched.social} />}>
      <VodShortVideoFeed
        changeItems={videos.changeItems}
        hasMore={window.hasMoreNext}
        hasMorePrev={window.hasMorePrev}
        initialScrollIndex={window.start}
        items={window.items}
        onCurrentChange={({ id }) => videos.watch(id)}
        onLoadMore={videos.loadNext}
        onLoadPrev={videos.loadPrev}
      />
    </VideoPage>
  );
}

/**
 * An author without an id is reported as an empty string, so the id handed on is a string in
 * either case.
 */
function ReportButton({ social: { authorUserId = '', authorName } }: { social: VodFeedSocial }) {
  const report = useReportAuthor(userModel.userId, '未获取到作者信息');
  return (
    <PressArea hitSlop={12} onPress={() => report(authorUserId, authorName)} style={styles.report}>
      <Text style={darkText.body}>举报</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  report: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
