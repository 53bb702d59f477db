/*
 * Lists the brands twice: grouped by initial, and as the eight with the most drones. Both are
 * worked out from the world for each request.
 */
import type { ApiRouter } from '../http/api-router';
import { type Brand, logoKey } from '../world/goods/goods';
import type { World } from '../world/world';
import { machinesOf } from './goods-answers';

const HOT_BRANDS = 8;

export function registerBrand(router: ApiRouter, world: World) {
  router.post('/api/v1Mall/brand/list', () => {
    const { brands } = world;
    const machines = machinesOf(world, 'drone');
    // Compares objects, not ids, so machines must point to the very brands in world.brands. Brands
    // with equal counts keep their order there.
    const countOf = (brand: Brand) => machines.filter((machine) => machine.brand === brand).length;
    // A Set keeps the order of first appearance: D, X, D gives the groups D, X.
    const initials = [...new Set(brands.map(({ initial }) => initial))];
    return {
      groups: initials.map((initial) => ({
        initial,
        brands: brands.filter((brand) => brand.initial === initial).map(toBrandRow),
      })),
      hotList: brands
        .toSorted((one, other) => countOf(other) - countOf(one))
        .slice(0, HOT_BRANDS)
        .map(toBrandRow),
    };
  });
}

const toBrandRow = (brand: Brand) => ({
  brandId: brand.id,
  name: brand.name,
  icon: logoKey(brand),
  initial: brand.initial,
});
