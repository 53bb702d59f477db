/*
 * Serves the list and the detail page of used machines. Both calls look among the machines of kind
 * 'second_hand', so the id of any other goods is not found here. The detail builds on the row of
 * the list and adds pictures, the first parameters and a text that ends with the invitation to
 * visit.
 */
import type { ApiRouter } from '../http/api-router';
import { type Machine, pictureKeys } from '../world/goods/goods';
import type { World } from '../world/world';
import {
  findGoods,
  machinesOf,
  pageOfGoods,
  toItems,
  toMerchant,
  toOffer,
  toRichText,
} from './goods-answers';

const VISIT = ['看机试飞', '来之前请打个电话，我们把机器备好，陪您飞过再谈。'] as const;

export function registerSecondHand(router: ApiRouter, world: World) {
  const findMachines = () => machinesOf(world, 'second_hand');

  router.post('/api/v1Mall/secondHand/list', ({ account, body }) =>
    pageOfGoods(world, account, findMachines(), body, toRow),
  );

  router.post('/api/v1Mall/secondHand/detail', ({ body }) => {
    const machine = findGoods(findMachines(), body.productId);
    const { page } = pictureKeys(machine);
    // The row goes first, so that the first picture of the page replaces its card picture.
    return {
      ...toRow(machine),
      previewImg: page[0],
      carouselImages: page,
      imageCount: page.length,
      configItems: toItems(machine.parameters.slice(0, 6)),
      richtext: toRichText(machine, VISIT),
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
