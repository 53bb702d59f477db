/** @jest-environment node */
import { startServices } from '../test/start-services';
import { toMessageRecord } from './im-records';

test('everything that people have sent each other can be opened', async () => {
  const { close, urls, world } = await startServices();
  const { accounts, chats } = world;
  // Large enough for pageOf to give a conversation of up to 1000 messages in one page, so older
  // ones are opened too.
  chats.pageSize = 1000;
  const records = accounts
    .map(({ id }) => String(id))
    .flatMap((id) => chats.listOf(id).map((chat) => [id, chat]))
    .flatMap(([id, chat]) =>
      chats
        .pageOf(id, chat)
        .messages.map((message) => toMessageRecord(chats, chat, message, `${urls.api}/images/`)),
    );
  // A video has two addresses, the film and its still. A message seen by several members gives the
  // same address several times, which the Set below reduces to one request.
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
  // Without this, a world with no files would pass with nothing checked.
  expect(addresses.length).toBeGreaterThan(10);
  expect(missing).toEqual([]);
});

test.each([
  ['bytes=0-1', 206, 'bytes 0-1/', 2],
  ['bytes=-3', 206, /^bytes (\d+)-/, 3],
  ['bytes=99999999-', 416, 'bytes */', 0],
])('a player can ask for %s of a video', async (range, status, place, length) => {
  const { close, urls } = await startServices();
  // The three ranges are the first two bytes, the last three, and a start beyond the end, which
  // gets 416 and an empty body. The expected places stop before the total length, so another video
  // wouldn't break them.
  const response = await fetch(`${urls.api}/images/chats/spraying.mp4`, { headers: { range } });
  expect(response.status).toBe(status);
  expect(response.headers.get('content-range')).toMatch(place);
  expect(Number(response.headers.get('content-length'))).toBe(length);
  expect((await response.arrayBuffer()).byteLength).toBe(length);
  await close();
});
