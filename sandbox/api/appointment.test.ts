/** @jest-environment-options {"customExportConditions": ["node"]} */
import { once } from 'node:events';
import { request } from '@/core/http';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { textOf } from '../world/chats/room';

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterAll(() => sandbox.close());

test('a shop writes to whoever has booked a visit, and takes none for what it has not', async () => {
  const { chats, goods, ready, stores } = sandbox.world;
  const [{ id, store, title }] = goods;
  const visit = {
    appointmentType: 2,
    merchantId: String(store.id),
    productId: String(id),
    contactName: '王岚女士',
    contactGender: 2,
    contactPhone: '13900000009',
  };
  // Without changes the booking is valid, so each refusal below comes from the one field it
  // alters.
  const book = (changes: object = {}) =>
    request('/api/v1Mall/appointment/submit', { method: 'POST', data: { ...visit, ...changes } });

  const other = stores.find((one) => one !== store);
  await expect(book({ merchantId: '1' })).rejects.toThrow('门店不存在');
  await expect(book({ merchantId: String(other?.id) })).rejects.toThrow('没有这款商品');
  // A visit of type 2 needs its product; type 1 could do without.
  await expect(book({ productId: undefined })).rejects.toThrow('没有这款商品');

  // Listening starts before the booking, so that the shop's message can't slip by while the answer
  // is awaited.
  const written = once(chats, 'message');
  expect(await book()).toEqual({ appointmentId: expect.stringMatching(/^\d{19}$/) });
  await written;
  const messages = chats.pageOf(String(ready.user.id), `C2C${store.id}`).messages.map(textOf);
  // Exactly one message: the three refused bookings have scheduled none.
  expect(messages).toEqual([expect.stringContaining(title)]);
  // The name was sent with 女士 at its end, and the title must not stand there twice.
  expect(messages[0]).toMatch(/^王岚女士您好/);

  // A repair is booked as type 1 and has a wording of its own, which the last line checks by the
  // repair's title.
  const repair = goods.find(({ kind }) => kind === 'repair');
  const answered = once(chats, 'message');
  await book({
    appointmentType: 1,
    merchantId: String(repair?.store.id),
    productId: String(repair?.id),
  });
  await answered;
  const [answer] = chats.pageOf(String(ready.user.id), `C2C${repair?.store.id}`).messages;
  expect(textOf(answer)).toContain(`您约的「${repair?.title}」`);
});
