/*
 * Shows the recommended videos as a feed that loads ten at a time. The paginated list supplies the
 * state, and the page picks one of three views from it: first loading, then failure with a retry,
 * then the feed. An error thus takes the feed's place even if items are there.
 */
import { fetchPublishVideoFeedPage } from '@/features/publishing/feed/post-feed-items';
import { VideoFailure, VideoPage } from '@/features/publishing/feed/video-page';
import { VodShortVideoFeed } from '@/features/publishing/feed/vod-short-video-feed';
import { userModel } from '@/session';
import { PageLoading } from '@/ui/loading';
import { usePaginatedList } from '@/ui/paged-list';

/** The short videos outside of the circle. */
export function VodFeedDemoPage() {
  const videos = usePaginatedList({
    pageSize: 10,
    // The user id is read at each fetch, not at render, so it is the current one.
    fetchPage: (page, pageSize) =>
      fetchPublishVideoFeedPage({
        listType: 'recommend',
        userId: userModel.userId,
        page,
        pageSize,
      }),
  });
  return (
    <VideoPage>
      {videos.initialLoading ? (
        <PageLoading loadingText="正在加载视频列表…" variant="white" />
      ) : videos.error ? (
        <VideoFailure action="重试" onPress={videos.retry} text={videos.error} />
      ) : (
        <VodShortVideoFeed
          changeItems={videos.changeItems}
          hasMore={videos.hasMore}
          items={videos.items}
          onLoadMore={videos.loadMore}
        />
      )}
    </VideoPage>
  );
}
