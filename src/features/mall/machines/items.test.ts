/*
 * Checks how backend records become items for the cards: price, type and distance. The records are
 * partial and cast to the full types, so fields that are left out arrive as undefined.
 */
import type { SceneProduct } from '@/services/api/scene-product';
import type { SecondHandProduct } from '@/services/api/second-hand';
import type { NearbyServiceItem } from '@/services/api/store';
import { toSceneProductItem, toSceneStoreItem, toSecondhandProductItem } from './items';

test('an open price is none, and a used machine without tags is known by its brand', () => {
  // Neither the price of 0 nor its text makes the price open: without the flag, 0 stays 0.
  const machine = { productId: '7', brandName: '云雁', price: 0, priceText: '面议' };
  const fresh = { ...machine, scenarioNames: ['巡检', '测绘'] } as SceneProduct;
  expect(toSceneProductItem(fresh)).toMatchObject({ id: '7-0', price: 0, type: '巡检' });
  // The flag wins over the price of 9, and place 4 ends up in the id.
  const open = toSceneProductItem({ ...fresh, price: 9, priceOnNegotiation: 1 }, 4);
  expect(open).toMatchObject({ id: '7-4', price: undefined, priceText: '面议' });

  const used = { ...machine, conditionTags: [] as string[] } as SecondHandProduct;
  expect(toSecondhandProductItem(used).type).toBe('云雁');
  const tagged = { ...used, conditionTags: ['九成新', '含电池'] };
  expect(toSecondhandProductItem(tagged).type).toBe('九成新 / 含电池');
});

test.each([
  [1.25, 1250],
  [null, 0],
])('a shop %s km away is %s m away', (distanceKm, distance) => {
  expect(toSceneStoreItem({ distanceKm } as NearbyServiceItem)).toMatchObject({ distance });
});
