import type { ApiRouter } from '../http/api-router';

export function registerActivity(router: ApiRouter) {
  // No reward for finished orders is on offer.
  router.post('/api/v1/activity/activity/workProgress', () => ({ activities: [] }));
}
