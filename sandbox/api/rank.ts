/*
 * Answers the ranking of pilots or of users page by page, and finds the caller's own entry in the
 * whole ranking, so it comes along whatever page is asked.
 */
import type { ApiRouter } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { rankPeople } from '../world/rankings';
import type { World } from '../world/world';

export function registerRank(router: ApiRouter, world: World) {
  router.post('/api/v1/user/rank/droneOrder', ({ account, body }) => {
    const ranking = rankPeople(world, body.searchType === 'pilot' ? 'pilot' : 'user');
    return {
      ...cutPage(ranking, body),
      selfRank: ranking.find(({ userId }) => userId === account.id),
    };
  });
}
