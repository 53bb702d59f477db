import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  VodFeedCommentSheet,
  type VodFeedCommentSheetHandle,
} from '@/features/publishing/comment-sheet/vod-feed-comment-sheet';
import { fetchPublishVideoFeedPage } from '@/features/publishing/feed/post-feed-items';
import { useChangeSocial } from '@/features/publishing/feed/use-change-social';
import { VideoFailure, VideoPage, VideoWaiting } from '@/features/publishing/feed/video-page';
import { VodShortVideoFeed } from '@/features/publishing/feed/vod-short-video-feed';
import { useAppHeight } from '@/platform/app-frame';
import { userModel } from '@/session';
import { usePaginatedList } from '@/ui/paged-list';

/** The short videos outside of the circle. */
export function VodFeedDemoPage() {
  const videos = usePaginatedList({
    pageSize: 10,
    fetchPage: (page, pageSize) =>
      fetchPublishVideoFeedPage({
        listType: 'recommend',
        userId: userModel.userId,
        page,
        pageSize,
      }),
  });
  const changeSocial = useChangeSocial(videos.changeItems);
  const sheet = useRef<VodFeedCommentSheetHandle>(null);
  const pageHeight = useAppHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <VideoPage>
      {videos.initialLoading ? (
        <VideoWaiting text="正在加载视频列表…" />
      ) : videos.error ? (
        <VideoFailure action="重试" onPress={videos.refresh} text={videos.error} />
      ) : (
        <VodShortVideoFeed
          bottomInset={bottom}
          changeItems={videos.changeItems}
          hasMore={videos.hasMore}
          items={videos.items}
          loadingMore={videos.loadingMore}
          onCommentPress={({ social }) => sheet.current?.open(social)}
          onLoadMore={videos.loadMore}
          pageHeight={pageHeight}
        />
      )}
      <VodFeedCommentSheet
        onCommentCountChange={(postId, commentCount) => changeSocial(postId, { commentCount })}
        ref={sheet}
      />
    </VideoPage>
  );
}
