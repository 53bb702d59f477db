import type { ApiRouter } from '../http/api-router';
import type { World } from '../world/world';

const NOTHING = { publishCount: 0, favoriteCount: 0, likeCount: 0, viewCount: 0 };

export function registerPublish(router: ApiRouter, world: World) {
  // What people did before the local services started. Who signs up later begins with nothing.
  const stats = new Map([
    [world.ready.user, { publishCount: 6, favoriteCount: 14, likeCount: 37, viewCount: 128 }],
    [world.ready.pilot, { publishCount: 23, favoriteCount: 9, likeCount: 52, viewCount: 210 }],
  ]);
  router.post('/api/v1/publish/my/stats', ({ account }) => stats.get(account) ?? NOTHING);
}
