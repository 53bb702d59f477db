/*
 * Lists the services under their categories and answers one service by its id, with a refusal if
 * there is none.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { findService } from '../world/services';
import type { World } from '../world/world';

export function registerService(router: ApiRouter, { services }: World) {
  // Gathered once at registration; a Set keeps the order in which the services first name their
  // categories.
  const categories = new Set(services.map(({ categoryName }) => categoryName));

  router.post('/api/v1/service/item', () => ({
    list: [...categories].map((categoryName) => ({
      categoryName,
      list: services
        .filter((service) => service.categoryName === categoryName)
        .map(({ id, itemName, iconUrl }) => ({ id, itemName, iconUrl })),
    })),
  }));

  router.post('/api/v1/service/item/detail', ({ body }) => {
    const item = findService(services, body.id);
    if (!item) throw new Refusal('服务不存在或已下架');
    return { item };
  });
}
