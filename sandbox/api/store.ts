/*
 * Serves the shops: searching them, those nearby, one shop, and what stands on its shelves. Lists
 * of shops run through pageOfStores, which cuts the page and then adds distances if the caller's
 * position is known. Goods run through toItem, which gives every kind the same shape under the
 * names the shop pages use. A shop's tabs come from the goods it has, and the tab's key returns as
 * tabType to choose the shelf.
 */
import { formatDistance } from '@/ui/formats';
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readPosition } from '../http/fields';
import type { Position } from '../world/distance';
import { type Goods, pictureKeys } from '../world/goods/goods';
import { findById } from '../world/ids';
import { distanceTo, findNearbyStores, type Store } from '../world/stores';
import type { World } from '../world/world';
import { findGoods, hasWords, pageOfGoods, toMerchant, toOffer, toRichText } from './goods-answers';

/** What shops sell, in the order of their tabs. */
const SHELVES: [kind: Goods['kind'], label: string][] = [
  ['drone', '整机'],
  ['second_hand', '二手机'],
  ['repair', '维修'],
  ['spare_part', '零配件'],
  ['school', '课程'],
  ['agricultural', '农资'],
];

/** How the description of what has its page at the shop ends. */
const ENDINGS = new Map<Goods['kind'], Goods['points'][number]>([
  ['school', ['付款以后', '券码在订单里，点开就能看到，报给学校时再出示。']],
  [
    'agricultural',
    [
      '用法、发货和退换',
      '用法和用量以包装上的标签为准；当天配货，近的送到村口；没有拆封的七天可退',
    ],
  ],
]);

export function registerStore(router: ApiRouter, world: World) {
  router.post('/api/v1Mall/store/list', ({ body }) => {
    const { serviceType, catalogType, keyword } = body;
    const position = findPosition(body);
    const stores = world.stores.filter((store) => {
      // With a catalogType just the titles of that kind are gathered. They decide whether the shop
      // has such goods at all, and a keyword cannot match through goods of another kind.
      const titles = world.goods
        .filter((one) => one.store === store && (!catalogType || one.kind === catalogType))
        .map(({ title }) => title);
      return (
        (!serviceType || store.kind === serviceType) &&
        (!catalogType || titles.length > 0) &&
        hasWords([store.name, cityOf(store), store.address, ...store.scopes, ...titles], keyword)
      );
    });
    // Without a position the wish for the nearest is passed over and the shops keep the world's
    // order.
    const found = body.sort === 'nearby' && position ? findNearbyStores(stores, position) : stores;
    return pageOfStores(found, body, position);
  });

  router.post('/api/v1Mall/service/nearby/list', ({ body }) => {
    const position = positionOf(body);
    const ofKind = world.stores.filter(({ kind }) => kind === body.serviceType);
    return pageOfStores(findNearbyStores(ofKind, position), body, position);
  });

  router.post('/api/v1Mall/store/detail', ({ body }) => {
    const store = findStore(body.merchantId);
    // Tabs follow the order of SHELVES, not that of the goods, and kinds the shop lacks get none.
    const kinds = new Set(world.goods.filter((one) => one.store === store).map(({ kind }) => kind));
    return {
      ...toMerchant(store),
      merchantImUserId: store.id,
      shopIntroduction: store.introduction,
      hasLocation: store.place !== undefined,
      latitude: store.place?.lat,
      longitude: store.place?.lon,
      tabs: SHELVES.filter(([kind]) => kinds.has(kind)).map(([key, label]) => ({ key, label })),
    };
  });

  router.post('/api/v1Mall/store/item/list', ({ account, body }) => {
    const shelf = world.goods.filter(({ kind }) => kind === body.tabType);
    return pageOfGoods(world, account, shelf, body, toItem);
  });

  router.post('/api/v1Mall/store/item/detail', ({ body }) => {
    const store = findStore(body.merchantId);
    // Shop and kind are both fixed before the id is looked up, so an item of another shop is not
    // found under this one.
    const shelf = world.goods.filter((one) => one.store === store && one.kind === body.tabType);
    const item = findGoods(shelf, body.itemId);
    // Repairs bring their own ending, courses and farm supplies take theirs from ENDINGS. Other
    // kinds have none and are refused here.
    const ending = item.kind === 'repair' ? item.visit : ENDINGS.get(item.kind);
    if (!ending) throw new Refusal('商品不存在或已下架');
    const { page } = pictureKeys(item);
    // False for other kinds; a course with a video shows it before its pictures.
    const video = item.kind === 'school' && item.video;
    return {
      ...toItem(item),
      merchant: { ...toMerchant(store), merchantImUserId: store.id },
      previewImg: page[0],
      bannerContent: video ? [video, ...page] : page,
      richtext: toRichText(item, ending),
    };
  });

  function findStore(id: unknown) {
    const store = findById(world.stores, id);
    if (!store) throw new Refusal('店铺不存在或已关闭');
    return store;
  }
}

/** Addresses within the city leave its name out. */
const cityOf = ({ address }: Store) => (address.includes('市') ? '' : '合肥市');

const positionOf = ({ longitude, latitude }: Fields) =>
  readPosition({ lon: longitude, lat: latitude });

/**
 * A position is optional in the search, so an empty longitude means none instead of being read.
 */
const findPosition = (body: Fields) => (body.longitude ? positionOf(body) : undefined);

const pageOfStores = (stores: Store[], body: Fields, position?: Position) => {
  // Distances are worked out after cutting, for the shops of this page alone.
  const { list, total } = cutPage(stores, body);
  return { list: list.map((store) => toRow(store, distanceTo(store, position))), total };
};

/**
 * Kilometres are rounded to the metre: 1.23456 becomes 1.235. Without a position the number is
 * null and the text empty, so it cannot be taken for a distance of zero.
 */
const toRow = (store: Store, km?: number) => ({
  ...toMerchant(store),
  shopIntroduction: store.introduction,
  businessScopes: store.scopes,
  distanceKm: km === undefined ? null : Math.round(km * 1000) / 1000,
  distanceText: km === undefined ? '' : formatDistance(km),
});

function toItem(item: Goods) {
  // The default applies only where the offer has no text of its own: a price of 12050 becomes
  // '¥120.5'. For negotiable goods the text is emptied below either way.
  const { productId, price, priceText = `¥${price / 100}`, ...offer } = toOffer(item);
  const { merchantId, shopName, shopLogoUrl } = toMerchant(item.store);
  return {
    ...offer,
    itemId: productId,
    itemType: item.kind,
    merchantId,
    shopName,
    shopLogoUrl,
    price,
    priceText: item.isNegotiable ? '' : priceText,
    previewImg: pictureKeys(item).card,
    subtitle: subtitleOf(item),
  };
}

/** What a buyer asks first. Of a repair the values alone could mean anything. */
const subtitleOf = (item: Goods) =>
  item.kind === 'second_hand'
    ? item.condition.join('，')
    : item.parameters
        .slice(0, 2)
        .map(([label, value]) => (item.kind === 'repair' ? `${label} ${value}` : value))
        .join(' · ');
