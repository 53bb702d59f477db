import { formatDistance } from '@/ui/formats';
import type { ApiRouter, Fields } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readPosition, readText } from '../http/fields';
import { findNearbyStores, type Store } from '../world/stores';
import type { World } from '../world/world';

export function registerStore(router: ApiRouter, world: World) {
  router.post('/api/v1Mall/store/list', ({ body }) => {
    const { serviceType, catalogType } = body;
    const keyword = readText(body.keyword);
    const sellers = new Set(
      world.goods.filter(({ kind }) => kind === catalogType).map(({ store }) => store),
    );
    const stores = world.stores.filter(
      (store) =>
        (!serviceType || store.kind === serviceType) &&
        (!catalogType || sellers.has(store)) &&
        [store.name, store.address, ...store.scopes].some((text) => text.includes(keyword)),
    );
    const found =
      body.sort === 'nearby'
        ? findNearbyStores(stores, positionOf(body))
        : stores.map((store) => ({ store, km: undefined }));
    return cutPage(
      found.map(({ store, km }) => toRow(store, km)),
      body,
    );
  });

  router.post('/api/v1Mall/service/nearby/list', ({ body }) => {
    const ofKind = world.stores.filter(({ kind }) => kind === body.serviceType);
    const found = findNearbyStores(ofKind, positionOf(body));
    return cutPage(
      found.map(({ store, km }) => toRow(store, km)),
      body,
    );
  });
}

const positionOf = ({ longitude, latitude }: Fields) =>
  readPosition({ lon: longitude, lat: latitude });

function toRow({ id, name, scopes, address, phone, introduction }: Store, km?: number) {
  return {
    merchantId: id,
    shopName: name,
    shopLogoUrl: `stores/${id}.svg`,
    shopIntroduction: introduction,
    businessScopes: scopes,
    contactAddress: address,
    contactPhone: phone,
    distanceKm: km === undefined ? null : Math.round(km * 1000) / 1000,
    distanceText: km === undefined ? '' : formatDistance(km),
  };
}
