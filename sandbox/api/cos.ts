/*
 * Offers two ways into storage: keys with an endpoint, for uploading to the bucket directly, and
 * an upload through this API that puts the bytes into world.objects.
 */
import { randomUUID } from 'node:crypto';
import { type ApiRouter, Refusal } from '../http/api-router';
import { IMAGES_PATH, type Origins } from '../http/origins';
import { BUCKET_PATH, issueStorageKeys } from '../vendors/storage';
import type { World } from '../world/world';

export function registerCos(router: ApiRouter, world: World, urls: Origins<string>) {
  router.post('/api/v1/cos/sts', () => ({
    ...issueStorageKeys(world),
    endpoint: urls.vendors + BUCKET_PATH,
  }));

  router.post('/api/v1/cos/upload', async ({ body: { file } }) => {
    if (!(file instanceof File)) throw new Refusal('请选择要上传的文件');
    // Takes the last extension only, so "field.tar.gz" gives ".gz"; a name without one gives
    // nothing. The random key keeps files of the same name apart.
    const extension = file.name.match(/\.\w+$/)?.[0] ?? '';
    const key = `uploads/${randomUUID()}${extension}`;
    world.objects.set(key, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
    return { url: urls.api + IMAGES_PATH + key, key };
  });
}
