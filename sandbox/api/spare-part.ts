/*
 * Serves the list and the detail page of spare parts, both from the world's goods of that kind.
 * The detail extends the row of the list with the larger pictures and a text that ends with
 * delivery and returns.
 */
import type { ApiRouter } from '../http/api-router';
import { type Part, pictureKeys } from '../world/goods/goods';
import type { World } from '../world/world';
import { findGoods, pageOfGoods, toMerchant, toOffer, toRichText } from './goods-answers';

const DELIVERY = [
  '发货与退换',
  '下午四点前下单当天发出。装不上就寄回来换，没有用过的七天可退。',
] as const;

export function registerSparePart(router: ApiRouter, world: World) {
  const findParts = () => world.goods.filter((one) => one.kind === 'spare_part');

  router.post('/api/v1Mall/sparePart/list', ({ account, body }) =>
    pageOfGoods(world, account, findParts(), body, toRow),
  );

  router.post('/api/v1Mall/sparePart/detail', ({ body }) => {
    const part = findGoods(findParts(), body.productId);
    const { page } = pictureKeys(part);
    // Spread first, so that previewImg becomes the first page picture instead of the card.
    return {
      ...toRow(part),
      previewImg: page[0],
      bannerContent: page,
      richtext: toRichText(part, DELIVERY),
    };
  });
}

const toRow = (part: Part) => ({
  ...toOffer(part),
  previewImg: pictureKeys(part).card,
  merchant: toMerchant(part.store),
});
