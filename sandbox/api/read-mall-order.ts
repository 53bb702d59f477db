/*
 * Turns the body of a mall order into a checked request, or throws a refusal with the text for the
 * buyer. The goods are found first, since stock, price and the ways of delivery hang on them. The
 * handover then takes its phone and address from a saved address of the buyer, or its phone from
 * the body when the goods are fetched. Nothing is changed here: the stock is compared but not
 * reduced.
 */
import { type Fields, Refusal } from '../http/api-router';
import { readCount, readPhone, readText } from '../http/fields';
import { addressText, findOwnAddress } from '../world/addresses';
import type { Goods } from '../world/goods/goods';
import { deliveryOf } from '../world/mall-orders/delivery';
import type { Handover, MallOrderRequest } from '../world/mall-orders/mall-order';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { findGoods } from './goods-answers';

const MAX_REMARK_LENGTH = 500;

/** New machines are only looked at: their dealers sell them. */
export const findOrdered = ({ goods }: World, { productId, productType }: Fields) =>
  findGoods(
    goods.filter(({ kind }) => kind !== 'drone' && kind === productType),
    productId,
  );

export function findSite({ addresses }: World, account: Account, addressId: unknown) {
  const site = findOwnAddress(addresses, account, addressId);
  if (!site) throw new Refusal('收货地址不存在，请重新选择');
  return site;
}

/** The asked way to the buyer, where these goods offer it. */
export function settleDelivery(goods: Goods, asked: unknown) {
  // The first type doubles as the default when none is asked or the asked one is not offered.
  const { types } = deliveryOf(goods);
  return types.find((type) => type === asked) ?? types[0];
}

/** Checks what somebody buys. */
export function readMallOrder(world: World, buyer: Account, body: Fields): MallOrderRequest {
  const goods = findOrdered(world, body);
  const quantity = readCount(body.quantity, 1);
  if (goods.isNegotiable) throw new Refusal('这件商品的价格需要和商家面议');
  if (goods.stock < quantity) {
    // Some stock left tells how many can still be had; zero has a sentence of its own.
    throw new Refusal(goods.stock ? `库存不足，只剩 ${goods.stock} 件` : '商品已经售完');
  }
  const remark = readText(body.remark);
  if (remark.length > MAX_REMARK_LENGTH) throw new Refusal('订单备注不能超过 500 字');
  return { buyer, goods, quantity, handover: readHandover(world, buyer, goods, body), remark };
}

function readHandover(world: World, buyer: Account, goods: Goods, body: Fields): Handover {
  const deliveryType = settleDelivery(goods, body.deliveryType);
  // Leaving the type out accepts the default, but a named one must be offered. With types [1] and
  // 2 asked, the default 1 differs from 2 and the order is refused.
  if (body.deliveryType && body.deliveryType !== deliveryType) {
    throw new Refusal(deliveryType === 1 ? '这件商品只能寄送' : '这件商品只能到店自提');
  }
  if (deliveryType === 1) {
    const site = findSite(world, buyer, body.addressId);
    return { deliveryType, receiverPhone: site.phone, receiverAddress: addressText(site) };
  }
  const pickupPhone = readPhone(body.pickupPhone);
  // Courses need no time to come by; other goods that are fetched do.
  if (goods.kind === 'school') return { deliveryType, pickupPhone };
  const pickupTimeValue = readText(body.pickupTimeValue);
  if (!pickupTimeValue) throw new Refusal('请选择自提时间');
  return { deliveryType, pickupPhone, pickupTimeValue };
}
