import { loading } from '@/core/loading';
import { releaseBytes } from '@/platform/files';
import { type StsCredentials, UPLOAD_TIMEOUT_MS, uploadFileViaBackend } from '@/services/api/cos';
import { generateCosObjectKey } from './cos-object';
import { resolveMimeType } from './file-type';
import { mapWithConcurrency } from './map-with-concurrency';
import { putObject } from './put-object';
import { getStsCredentials } from './sts-cache';
import type { UploadAsset, UploadOptions, UploadResult } from './types';
import { buildUploadFormData, normalizeUploadResult } from './upload-form';
import { uriToBlob } from './uri-to-blob';

const DEFAULT_CONCURRENCY = 3;

/**
 * Uploads straight to the storage service ("cos") or through the backend. Results stand in the order
 * of the files; the first failure fails the batch.
 */
export function uploadImages(
  assets: UploadAsset[],
  mode: 'cos' | 'backend',
  options?: UploadOptions,
): Promise<UploadResult[]> {
  return mode === 'cos'
    ? uploadImagesToCos(assets, options)
    : uploadImagesViaBackend(assets, options);
}

export async function uploadImagesToCos(
  assets: UploadAsset[],
  options: UploadOptions = {},
): Promise<UploadResult[]> {
  if (assets.length === 0) return [];
  return runBatch(options, async () => {
    const credentials = await getStsCredentials(options.role);
    return uploadImagesToCosWithCredentials(assets, credentials, options);
  });
}

export function uploadImagesToCosWithCredentials(
  assets: UploadAsset[],
  credentials: StsCredentials,
  options: UploadOptions = {},
): Promise<UploadResult[]> {
  const { keyPrefix, timeout = UPLOAD_TIMEOUT_MS } = options;
  return uploadEach(assets, options, async ({ uri, fileName, mimeType }) => {
    const key = generateCosObjectKey(uri, keyPrefix, fileName);
    const bytes = await uriToBlob(uri);
    try {
      const type = resolveMimeType(uri, fileName, mimeType);
      await putObject(key, bytes, type, credentials, timeout);
    } finally {
      releaseBytes(bytes);
    }
    return { url: key, key };
  });
}

export async function uploadImagesViaBackend(
  assets: UploadAsset[],
  options: UploadOptions = {},
): Promise<UploadResult[]> {
  if (assets.length === 0) return [];
  const { role, timeout } = options;
  return runBatch(options, () =>
    uploadEach(assets, options, async (asset) => {
      const form = await buildUploadFormData(asset);
      return normalizeUploadResult(
        await uploadFileViaBackend(form, { role, timeout, showLoading: false }),
      );
    }),
  );
}

function runBatch<Result>(
  { showLoading, loadingText = '上传中...' }: UploadOptions,
  batch: () => Promise<Result>,
): Promise<Result> {
  return showLoading ? loading.run(batch, { loadingText }) : batch();
}

function uploadEach(
  assets: UploadAsset[],
  { concurrency = DEFAULT_CONCURRENCY, onProgress }: UploadOptions,
  upload: (asset: UploadAsset) => Promise<UploadResult>,
): Promise<UploadResult[]> {
  let finished = 0;
  return mapWithConcurrency(assets, concurrency, async (asset) => {
    const result = await upload(asset);
    finished += 1;
    onProgress?.(finished / assets.length);
    return result;
  });
}
