/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { FIRST_GROUPS } from '../world/chats/groups';

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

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
])('every %s has pictures of its own', async (_, keysOf) => {
  const keys = keysOf(sandbox.world);
  const pictures = await Promise.all(keys.map((key) => request(`/images/${key}`)));
  for (const picture of pictures) expect(picture).toContain('<svg');
  expect(new Set(pictures).size).toBe(keys.length);
});
