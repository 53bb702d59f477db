/*
 * Keeps the address books of all people in one array of the world, where entries carry their
 * owner. Listing filters by owner, and update and delete go through findOwn(). The form is read by
 * readAddress(), which throws before anything has been changed.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readLimitedText, readPhone, readPosition } from '../http/fields';
import { type Address, findOwnAddress, findRegion, regionNames } from '../world/addresses';
import type { Account } from '../world/people';
import type { World } from '../world/world';

/**
 * The array is taken once, at registration, so it has to be changed in place: these handlers would
 * not notice a new one in the world.
 */
export function registerAddress(router: ApiRouter, { addresses, nextId }: World) {
  const findOwn = (account: Account, id: unknown) => {
    const found = findOwnAddress(addresses, account, id);
    if (!found) throw new Refusal('地址不存在');
    return found;
  };

  router.post('/api/v1/user/address/list', ({ account }) => ({
    list: addresses.filter(({ owner }) => owner === account).map(toRow),
  }));

  router.post('/api/v1/user/address/save', ({ account, body }) => {
    addresses.push({ id: nextId('addresses'), owner: account, ...readAddress(body) });
  });

  router.post('/api/v1/user/address/update', ({ account, body }) => {
    // The form yields neither id nor owner, so both survive the assignment.
    Object.assign(findOwn(account, body.id), readAddress(body));
  });

  router.post('/api/v1/user/address/delete', ({ account, body }) => {
    // findOwn() throws when nothing matches; an index of -1 would make splice() remove the last
    // address.
    addresses.splice(addresses.indexOf(findOwn(account, body.id)), 1);
  });
}

function readAddress(body: Fields): Omit<Address, 'id' | 'owner'> {
  const phone = readPhone(body.phone);
  const regionId = Number(body.regionId ?? 0);
  if (regionId !== 0 && !findRegion(regionId)) throw new Refusal('地区不存在，请重新选择');
  const address = readLimitedText(body.address, '详细地址', 200);
  return { phone, regionId, address, ...readPosition(body) };
}

const toRow = ({ owner, ...address }: Address) => ({
  ...address,
  ...regionNames(address.regionId),
});
