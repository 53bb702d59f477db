/*
 * Sets up three pages on top of one `PostListPage`: kept posts, liked posts and posts seen. Each
 * hands over its fetch, the date to group by, the heart's action and its tracking, while paging
 * and the handling of presses stay in the shared page. `toCardItem`, `turnHeart` and `sendHeart`
 * have to speak of the same relation; mixing keeping with liking would show one thing and send
 * another.
 */
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  favoritePost,
  fetchMyFavoriteList,
  fetchMyLikeList,
  fetchMyViewList,
  likePost,
  type PublishPost,
} from '@/services/api/publish';
import { toggleKeep, toggleLike } from '@/ui/likes';
import { toKeptItem, toLikedItem } from './post-card-item';
import { PostListPage } from './post-list-page';

/**
 * A missing date becomes an empty text, which `formatDateLabel` files under 更早. Both getters stand
 * outside the components so that they stay the same functions between renders: `PostListPage`
 * recomputes its groups whenever one changes.
 */
const getPublishedAt = ({ publishedAt = '' }: PublishPost) => publishedAt;
const getViewedAt = ({ viewedAt = '' }: PublishPost) => viewedAt;

export function PostFavoritesPage() {
  // Takes the action first and returns the handler for an item, so one function serves both the
  // heart and the opening of a post.
  const track = (action: string) => (item: { id: string }) =>
    trackEventData(AnalyticsEvent.MyFavoriteInteraction, { product_id: item.id, action });
  return (
    <PostListPage
      fetchPosts={fetchMyFavoriteList}
      getDate={getPublishedAt}
      sendHeart={favoritePost}
      title="收藏"
      toCardItem={toKeptItem}
      trackLike={track('remove')}
      trackView={track('view')}
      turnHeart={toggleKeep}
    />
  );
}

export function PostLikesPage() {
  const track = (action: string) => (item: { id: string }) =>
    trackEventData(AnalyticsEvent.MyLikeInteraction, { content_id: item.id, action });
  return (
    <PostListPage
      fetchPosts={fetchMyLikeList}
      getDate={getPublishedAt}
      sendHeart={likePost}
      title="喜欢"
      toCardItem={toLikedItem}
      trackLike={track('unlike')}
      trackView={track('view')}
      turnHeart={toggleLike}
    />
  );
}

/**
 * Goes by when a post was seen, not when it was published. The heart stands for a like here, and
 * without `trackLike` a press on it sends no tracking event from this page.
 */
export function PostHistoryPage() {
  return (
    <PostListPage
      fetchPosts={fetchMyViewList}
      getDate={getViewedAt}
      onImpression={() =>
        trackEventData(AnalyticsEvent.MyHistoryListImpression, { list_id: 'history' })
      }
      sendHeart={likePost}
      title="历史浏览"
      toCardItem={toLikedItem}
      trackView={({ id }) =>
        trackEventData(AnalyticsEvent.MyHistoryInteraction, { content_id: id, action: 'view' })
      }
      turnHeart={toggleLike}
    />
  );
}
