/*
 * Loads the addresses through useRecord and changes them on the server. A save is followed by a
 * reload of the list, while a deletion takes the row out locally. Both go through useOneTimeCall,
 * which also gets a function that looks in a freshly fetched list for whether the change has
 * arrived. A failed change reloads the list as well, so that it shows the server's state again.
 */
import { useEffect, useRef } from 'react';
import { getErrorText } from '@/core/http';
import { type Account, getAccount } from '@/core/storage';
import { toast } from '@/core/toast';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useRecord } from '@/hooks/use-record';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  type AddressInput,
  type AddressRecord,
  deleteAddress,
  fetchAddressList,
  saveAddress,
  updateAddress,
} from '@/services/api/address';

/** The account's addresses as the server has them. Each outcome of a change is told by a toast. */
export function useAddressBook() {
  const { data: addressList, refresh, change, ...record } = useRecord(() => fetchAddressList(), []);
  const { error } = record;
  /** Those whose deletion is on its way or done. */
  const deletedIds = useRef(new Set<AddressRecord['id']>());
  const saveOnce = useOneTimeCall();
  const deleteOnce = useOneTimeCall();

  // Tied to the error value, so a render that leaves it unchanged brings no second toast.
  useEffect(() => {
    if (error) tellFailedLoad();
  }, [error]);

  /** Tells whether it was saved; the list then is the server's new one. */
  async function save({ id, phone, regionId, address, lat, lon }: AddressRecord): Promise<boolean> {
    // Read once before any waiting, so the request and the lookup after it concern the same
    // account.
    const account = getAccount();
    // isSaved compares these very values with ===, so the conversion of regionId counts there as
    // well as in the request.
    const data = { phone, regionId: Number(regionId), address, lat, lon };
    // An address without an id is new and is reported as 'temp'. The event goes out before the
    // request, so it tells of the attempt and not of its outcome.
    report(id ? String(id) : 'temp', id ? 'edit' : 'add');
    try {
      await saveOnce(
        () => (id ? updateAddress({ id, ...data }, account) : saveAddress(data, account)),
        () => isSaved(data, id, account),
      );
    } catch (error) {
      toast.error('保存失败', getErrorText(error, '请稍后重试'));
      refresh();
      return false;
    }
    toast.success('保存成功');
    // A failed reload doesn't undo the save: it gets a toast of its own, and the result stays true
    // so that the form can close.
    if (!(await refresh())) tellFailedLoad();
    return true;
  }

  async function remove(id: AddressRecord['id']) {
    if (deletedIds.current.has(id)) return;
    // Entered before the first await, so a second call for the same id returns above while the
    // first one still waits.
    deletedIds.current.add(id);
    const account = getAccount();
    report(String(id), 'delete');
    try {
      await deleteOnce(
        () => deleteAddress({ id }, account),
        async () => !(await fetchAddressList(account)).some((address) => address.id === id),
      );
      change((list) => list.filter((address) => address.id !== id));
      toast.success('已删除');
    } catch (error) {
      // Makes another attempt possible. After a success the id stays in the set.
      deletedIds.current.delete(id);
      toast.error('删除失败', getErrorText(error, '请稍后重试'));
      refresh();
    }
  }

  // refresh and change stay inside; what is left in record, such as loading, error and reload,
  // goes to the screen.
  return { ...record, addressList, save, remove };
}

/** As a new address, or in place of the one with the id. */
async function isSaved(
  data: AddressInput,
  id: AddressRecord['id'],
  account: Account,
): Promise<boolean> {
  const list = await fetchAddressList(account);
  const isSame = (saved: AddressRecord, names: readonly (keyof AddressInput)[]) =>
    names.every((name) => saved[name] === data[name]);
  // For a new address the phone, region id and text decide. An edit has to match by id too, and by
  // its coordinates, since these may be all that changed.
  return list.some(
    (saved) =>
      isSame(saved, ['phone', 'regionId', 'address']) &&
      (!id || (saved.id === id && isSame(saved, ['lat', 'lon']))),
  );
}

function tellFailedLoad() {
  toast.error('加载失败', '无法获取地址列表');
}

function report(address_id: string, action: 'add' | 'edit' | 'delete') {
  trackEventData(AnalyticsEvent.MyAddressManagerInteraction, { address_id, action });
}
