/*
 * Works out the price, delivery and addresses of an order from the goods, the quantity and the
 * buyer's choice. The delivery type is settled first because the freight depends on it, and the
 * sum to pay follows from both.
 */
import type { Fields } from '../http/api-router';
import { readCount } from '../http/fields';
import { addressText } from '../world/addresses';
import { deliveryOf } from '../world/mall-orders/delivery';
import { toProduct } from '../world/mall-orders/mall-order';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { findHome, toMerchant, toOffer } from './goods-answers';
import { findOrdered, findSite, settleDelivery } from './read-mall-order';

/** What an order would cost, and how it could reach its buyer. */
export function previewMallOrder(world: World, buyer: Account, body: Fields) {
  const goods = findOrdered(world, body);
  const quantity = readCount(body.quantity, 1);
  // A chosen address is looked up among the buyer's; without one the buyer's home is used, and if
  // that is missing too, the answer carries no address.
  const site = body.addressId ? findSite(world, buyer, body.addressId) : findHome(world, buyer);
  const deliveryType = settleDelivery(goods, body.deliveryType);
  const { types, freight } = deliveryOf(goods);
  // Freight is added once per order, for delivery type 1 alone. Three pieces at 500 with a freight
  // of 800 cost 1500 + 800 = 2300 with type 1, and 1500 otherwise.
  const freightAmount = deliveryType === 1 ? freight : 0;
  const totalAmount = goods.price * quantity;
  const merchant = toMerchant(goods.store);
  const { place } = goods.store;
  return {
    address: site && {
      addressId: site.id,
      receiverPhone: site.phone,
      receiverAddress: addressText(site),
    },
    deliveryTypes: types,
    deliveryType,
    canPay: toOffer(goods).canBuy,
    totalAmount,
    freightAmount,
    payAmount: totalAmount + freightAmount,
    merchant,
    pickupStore: { ...merchant, latitude: place?.lat, longitude: place?.lon },
    product: { ...toProduct(goods), quantity, stock: goods.stock },
  };
}
