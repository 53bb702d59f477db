import type { ApiRouter } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import type { Account } from '../world/people';
import type { Post } from '../world/posts/posts';
import type { World } from '../world/world';

const NOTHING = { favoriteCount: 0, likeCount: 0, viewCount: 0 };

export function registerPublish(router: ApiRouter, world: World) {
  // What people looked at before the local services started. Who signs up later begins with nothing.
  const stats = new Map([
    [world.ready.user, { favoriteCount: 14, likeCount: 37, viewCount: 128 }],
    [world.ready.pilot, { favoriteCount: 9, likeCount: 52, viewCount: 210 }],
  ]);
  const postsOf = (authorId: unknown) =>
    world.posts.filter(({ author }) => String(author.id) === String(authorId));

  router.post('/api/v1/publish/my/stats', ({ account }) => ({
    publishCount: postsOf(account.id).length,
    ...(stats.get(account) ?? NOTHING),
  }));

  router.post('/api/v1/publish/post/user/list', ({ account, body }) => {
    const { list, total } = cutPage(postsOf(body.authorUserId), body);
    return { list: list.map((post) => toRow(post, account)), total };
  });
}

function toRow({ id, author, likes, favorites, ...post }: Post, viewer: Account) {
  const { likeCount: favoriteCount, isLiked: isFavorited } = favorites.seenBy(viewer.id);
  return {
    ...post,
    postId: id,
    author: { userId: author.id, nickname: author.nickname, avatarUrl: author.avatarUrl },
    ...likes.seenBy(viewer.id),
    favoriteCount,
    isFavorited,
    commentCount: 0,
  };
}
