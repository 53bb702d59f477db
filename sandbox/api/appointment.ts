/*
 * Takes a booking and lets the shop write to the person three seconds later. Type, shop, product
 * and contact are checked in this order, and the first fault throws, so a refused booking
 * schedules no message.
 */
import { setTimeout } from 'node:timers';
import { type ApiRouter, Refusal } from '../http/api-router';
import { readLimitedText, readPhone } from '../http/fields';
import type { Goods } from '../world/goods/goods';
import { findById } from '../world/ids';
import type { World } from '../world/world';

const SERVICE = 1;
const MACHINE = 2;
/**
 * The key type is unknown so that get() accepts the unchecked value. A Map doesn't convert: the
 * text "2" finds no title.
 */
const TITLES = new Map<unknown, string>([
  [1, '先生'],
  [2, '女士'],
]);
const ANSWERED_AFTER_MS = 3000;

/** Visits to shops. Nothing in the app shows them again: the shop writes to the person. */
export function registerAppointment(router: ApiRouter, { chats, goods, nextId, stores }: World) {
  router.post('/api/v1Mall/appointment/submit', ({ account, body }) => {
    const { appointmentType, merchantId, productId } = body;
    if (appointmentType !== SERVICE && appointmentType !== MACHINE) {
      throw new Refusal('预约类型有误');
    }
    const store = findById(stores, merchantId);
    if (!store) throw new Refusal('预约门店不存在');
    const item = findById(goods, productId);
    // A product that is found has to be this shop's, whatever the type. Without one, a service
    // visit passes and a machine visit is refused.
    if (item ? item.store !== store : appointmentType === MACHINE) {
      throw new Refusal('这家门店没有这款商品');
    }
    const name = readLimitedText(body.contactName, '联系人姓名', 30);
    const title = TITLES.get(body.contactGender);
    if (!title) throw new Refusal('联系人性别有误');
    const phone = readPhone(body.contactPhone);

    // Some write 王先生 as their name.
    const contact = name.replace(/(先生|女士)$/, '') + title;
    // 王先生 with gender 1 is greeted as 王先生, not 王先生先生.
    const text = `${contact}您好，这里是${store.name}。${answerTo(item)}我们会打 ${phone} 跟您确认。`;
    // unref() keeps a waiting message from holding the process open.
    setTimeout(() => {
      chats.send(String(store.id), `C2C${account.id}`, { text });
    }, ANSWERED_AFTER_MS).unref();
    return { appointmentId: nextId('appointments') };
  });
}

function answerTo(item?: Goods) {
  if (item?.kind === 'repair') {
    return `您约的「${item.title}」我们排上了。先拍张照片发来，师傅心里有个数。哪天方便？`;
  }
  const visit = item ? `来看「${item.title}」` : '到店服务';
  return `您预约${visit}，我们已经登记好了。哪天方便过来？`;
}
