/** @jest-environment node */
import { startServices } from '../test/start-services';
import { toMessageRecord } from './im-records';

test('everything that people have sent each other can be opened', async () => {
  const { close, urls, world } = await startServices();
  const { accounts, chats } = world;
  chats.pageSize = 1000;
  const records = accounts
    .map(({ id }) => String(id))
    .flatMap((id) => chats.listOf(id).flatMap((chat) => chats.pageOf(id, chat).messages))
    .map((message) => toMessageRecord(chats, message, `${urls.api}/images/`));
  const addresses = records.flatMap(({ type, payload }) => {
    if (type === 'video') return [payload.url, payload.snapshotUrl];
    return type === 'image' || type === 'file' ? [payload.url] : [];
  });
  const missing: unknown[] = [];
  // What was taken back has an address for its author alone.
  for (const address of new Set(addresses.filter((one) => one !== undefined))) {
    const { ok } = await fetch(address);
    if (!ok) missing.push(address);
  }
  await close();
  expect(addresses.length).toBeGreaterThan(10);
  expect(missing).toEqual([]);
});
