/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { settings } from '@/core/settings';
import {
  BIG_EMOJI_GROUP_LIST,
  DEFAULT_BASIC_EMOJI_URL,
  DEFAULT_BASIC_EMOJI_URL_MAPPING,
} from '@/platform/im';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { FIRST_GROUPS } from '../world/chats/groups';
import { logoKey, pictureKeys } from '../world/goods/goods';

let sandbox: Sandbox;

// Each test gets a sandbox of its own, closed again afterwards. The app is connected once the
// services have started, because connectApp takes the finished sandbox.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

// The rows hold functions instead of keys because the table is built before beforeEach has set the
// sandbox. An empty array inside flatMap drops an entry, such as a brand for which logoKey gives
// nothing.
test.each<[string, (world: Sandbox['world']) => string[]]>([
  [
    'service that can be ordered',
    ({ services }) =>
      services.flatMap(({ iconUrl, carouselImages }) => [iconUrl, ...carouselImages]),
  ],
  [
    'post with a picture or a video',
    ({ posts }) =>
      posts
        .filter(({ mediaType }) => mediaType > 0)
        .flatMap(({ images, vodCoverUrl }) => vodCoverUrl || images.map(({ url }) => url)),
  ],
  [
    'chat, also where a PNG file is asked for,',
    () => [
      'avatars/service.png',
      'avatars/activity.png',
      ...FIRST_GROUPS.map(({ id }) => `groups/${id}.png`),
    ],
  ],
  ['local shop', ({ stores }) => stores.map(({ id }) => `stores/${id}.svg`)],
  ['brand with a logo', ({ brands }) => brands.flatMap((brand) => logoKey(brand) ?? [])],
  ['thing that shops sell', ({ goods }) => goods.map((thing) => pictureKeys(thing).card)],
  [
    'page of one thing of each kind',
    ({ goods }) =>
      ['drone', 'second_hand', 'repair', 'spare_part', 'school', 'agricultural']
        .flatMap((kind) => goods.find((thing) => thing.kind === kind) ?? [])
        .map(pictureKeys)
        .flatMap(({ page, description }) => [...page, ...description]),
  ],
])('every %s has pictures of its own', async (_, keysOf) => {
  const keys = keysOf(sandbox.world);
  await expectOwnPictures(keys.map((key) => `/images/${key}`));
});

test('every emoji has a picture of its own', async () => {
  const small = Object.values(DEFAULT_BASIC_EMOJI_URL_MAPPING);
  const urls = [
    ...small.map((file) => DEFAULT_BASIC_EMOJI_URL + file),
    ...BIG_EMOJI_GROUP_LIST.flatMap(({ url, list }) => list.map((name) => `${url}${name}@2x.png`)),
  ];
  // The emoji addresses carry the origin of the configured chat images. Swapping it for the
  // sandbox's origin keeps the path and sends the request to the sandbox; an address with another
  // origin would stay as it is.
  const origin = new URL(settings.imImagesUrl).origin;
  await expectOwnPictures(urls.map((url) => url.replace(origin, sandbox.urls.vendors)));
});

/**
 * Whole answers are compared as text. The set drops equal ones, so three addresses with two equal
 * pictures give 2 instead of 3 and fail, as does an address listed twice.
 */
async function expectOwnPictures(urls: string[]) {
  const pictures = await Promise.all(urls.map((url) => request(url)));
  for (const picture of pictures) expect(picture).toContain('<svg');
  expect(new Set(pictures).size).toBe(urls.length);
}
