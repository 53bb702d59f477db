import { randomUUID } from 'node:crypto';
import { type ApiRouter, Refusal } from '../api-router';
import { MAX_OBJECT_BYTES } from '../object-storage';
import type { World } from '../world';

interface Addresses {
  bucketUrl: string;
  imagesUrl: string;
}

export function registerCos(router: ApiRouter, world: World, { bucketUrl, imagesUrl }: Addresses) {
  router.post('/api/v1/cos/sts', () => ({ ...world.objects.issueKeys(), endpoint: bucketUrl }));

  router.post('/api/v1/cos/upload', async ({ body: { file } }) => {
    if (!(file instanceof File)) throw new Refusal('请选择要上传的文件');
    if (file.size > MAX_OBJECT_BYTES) throw new Refusal('文件不能超过 20 MB');
    const extension = file.name.match(/\.\w+$/)?.[0] ?? '';
    const key = `uploads/${randomUUID()}${extension}`;
    world.objects.save(key, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
    return { url: `${imagesUrl}${key}`, key };
  });
}
