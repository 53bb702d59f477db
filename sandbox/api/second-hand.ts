import type { ApiRouter } from '../http/api-router';
import { type Machine, pictureKeys } from '../world/goods/goods';
import type { World } from '../world/world';
import {
  findGoods,
  machinesOf,
  pageOfGoods,
  toMerchant,
  toOffer,
  toRichText,
} from './goods-answers';

export function registerSecondHand(router: ApiRouter, world: World) {
  const machines = machinesOf(world, 'second_hand');

  router.post('/api/v1Mall/secondHand/list', ({ account, body }) =>
    pageOfGoods(world, account, machines, body, toRow),
  );

  router.post('/api/v1Mall/secondHand/detail', ({ body }) => {
    const machine = findGoods(machines, body.productId);
    const { page } = pictureKeys(machine);
    return {
      ...toRow(machine),
      previewImg: page[0],
      carouselImages: page,
      imageCount: page.length,
      configItems: machine.parameters.slice(0, 6).map(([label, value]) => ({ label, value })),
      richtext: toRichText(machine),
    };
  });
}

/** What a buyer of a used machine asks first stands where a new one has its scenarios. */
const toRow = (machine: Machine) => ({
  ...toOffer(machine),
  brandName: machine.brand.name,
  previewImg: pictureKeys(machine).card,
  scenarios: machine.scenarios,
  scenarioNames: machine.condition,
  merchant: toMerchant(machine.store),
});
