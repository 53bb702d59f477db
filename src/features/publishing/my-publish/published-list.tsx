/*
 * Lists the published posts through `OwnPostList` and opens the route of the pressed one, telling
 * `postRoute` whether it is a video.
 */
import { postRoute } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { MediaType } from '@/services/api/media-type';
import { fetchMyPostList } from '@/services/api/publish';
import { OwnPostList, type OwnPosts, useOwnPosts } from './own-post-list';

const PUBLISHED: OwnPosts = {
  fetchPosts: fetchMyPostList,
  emptyText: '暂无已发布的内容',
  deleteQuestion: '确定要删除这条内容吗？',
  pressAction: 'view',
  // Missing counts are shown as 0, so three views and no like count give '浏览3  点赞0'.
  describe: ({ viewCount = 0, likeCount = 0 }) => `浏览${viewCount}  点赞${likeCount}`,
  getDate: ({ publishedAt }) => publishedAt,
};

export function PublishedList() {
  const posts = useOwnPosts(PUBLISHED);
  const open = useOpenOnce();
  return (
    <OwnPostList
      kind={PUBLISHED}
      onPress={({ postId = '', mediaType }) =>
        open(postRoute(postId, mediaType === MediaType.video))
      }
      posts={posts}
    />
  );
}
