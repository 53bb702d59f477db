import type { ApiRouter } from '../http/api-router';
import { type Part, pictureKeys } from '../world/goods/goods';
import type { World } from '../world/world';
import { findGoods, pageOfGoods, toMerchant, toOffer, toRichText } from './goods-answers';

export function registerSparePart(router: ApiRouter, world: World) {
  const parts = world.goods.filter((one) => one.kind === 'spare_part');

  router.post('/api/v1Mall/sparePart/list', ({ account, body }) =>
    pageOfGoods(world, account, parts, body, toRow),
  );

  router.post('/api/v1Mall/sparePart/detail', ({ body }) => {
    const part = findGoods(parts, body.productId);
    const { page } = pictureKeys(part);
    return {
      ...toRow(part),
      previewImg: page[0],
      bannerContent: page,
      richtext: toRichText(part),
    };
  });
}

const toRow = (part: Part) => ({
  ...toOffer(part),
  previewImg: pictureKeys(part).card,
  merchant: toMerchant(part.store),
});
