/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
  // Needs the running sandbox, so it comes after the start; both are done anew before each test.
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

test('every service that can be ordered has pictures of its own', async () => {
  const keys = sandbox.world.services.flatMap(({ iconUrl, carouselImages }) => [
    iconUrl,
    ...carouselImages,
  ]);
  const pictures = await Promise.all(keys.map((key) => request(`/images/${key}`)));
  for (const picture of pictures) expect(picture).toContain('<svg');
  // Equal texts count once in a Set, so two keys that give the same drawing make it smaller than
  // the list and fail the test.
  expect(new Set(pictures).size).toBe(keys.length);
});
