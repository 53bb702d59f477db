/*
 * Uploads batches of files, either straight to the storage service with temporary credentials or
 * as forms through the backend. Both ways run inside `runBatch`, which shows the overlay if asked
 * to, and end in `uploadEach`, which limits how many files go at once and merges their progress.
 * `putOnce` and `postOnce` remember per account what has been sent, and they outlive a batch: a
 * repeated batch, including the second round after refused credentials, sends only what is
 * missing.
 */
import { ApiError } from '@/core/http';
import { loading } from '@/core/loading';
import { getAccount } from '@/core/storage';
import { releaseBytes } from '@/platform/files';
import { type StsCredentials, UPLOAD_TIMEOUT_MS, uploadFileViaBackend } from '@/services/api/cos';
import { generateCosObjectKey } from './cos-object';
import { resolveMimeType } from './file-type';
import { mapWithConcurrency } from './map-with-concurrency';
import { putObject } from './put-object';
import { splitProgress } from './split-progress';
import { clearStsCache, getStsCredentials } from './sts-cache';
import type { OnProgress, UploadAsset, UploadOptions, UploadResult } from './types';
import { buildUploadFormData, normalizeUploadResult } from './upload-form';
import { createUploadOnce } from './upload-once';
import { uriToBlob } from './uri-to-blob';

const DEFAULT_CONCURRENCY = 3;

/**
 * One memory for each way, because the results differ: a direct upload gives the object's key as
 * `url`, the backend an address of its own. A shared one could answer with the wrong kind.
 */
const putOnce = createUploadOnce<UploadResult>();
const postOnce = createUploadOnce<UploadResult>();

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
  // The account is settled once, so both rounds below send in the same name. A given account goes
  // before the role.
  const { role, account = getAccount(role) } = options;
  return runBatch(options, async (onProgress) => {
    const batch = { ...options, account, onProgress };
    const send = async () =>
      uploadImagesToCosWithCredentials(assets, await getStsCredentials(role, account), batch);
    try {
      // Without `await` a rejection would pass by the `catch`.
      return await send();
    } catch (error) {
      if (!(error instanceof ApiError) || error.status !== 403) throw error;
      // Where the phone's clock is slow, or the line, the credentials expire unseen.
      clearStsCache(account.role);
      // Asks for new credentials, as the cache is now empty. Files of the first round still on
      // their way are followed, and sent with the new credentials if they fail. A second 403 goes
      // to the caller.
      return send();
    }
  });
}

export function uploadImagesToCosWithCredentials(
  assets: UploadAsset[],
  credentials: StsCredentials,
  options: UploadOptions = {},
): Promise<UploadResult[]> {
  // Called directly, this shows no overlay and doesn't try again after a 403; both belong to
  // `uploadImagesToCos`.
  const { keyPrefix, timeout = UPLOAD_TIMEOUT_MS } = options;
  return uploadEach(assets, options, putOnce, async ({ uri, fileName, mimeType }, onProgress) => {
    const key = generateCosObjectKey(uri, keyPrefix, fileName);
    const bytes = await uriToBlob(uri);
    try {
      const contentType = resolveMimeType(uri, fileName, mimeType);
      await putObject({ key, bytes, contentType, timeout, onProgress }, credentials);
    } finally {
      // The bytes are given back after a failure, too.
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
  const { role, account = getAccount(role), timeout } = options;
  return runBatch(options, (tellShare) => {
    const batch = { ...options, account, onProgress: tellShare };
    return uploadEach(assets, batch, postOnce, async (asset, onProgress) => {
      const form = await buildUploadFormData(asset);
      // `runBatch` already shows the overlay for the whole batch, so the single calls must not
      // show one.
      const call = { account, timeout, onProgress, showLoading: false };
      return normalizeUploadResult(await uploadFileViaBackend(form, call));
    });
  });
}

/** The overlay lets nobody go on meanwhile, so it tells how far the batch is. */
function runBatch<Result>(
  { showLoading, loadingText = '上传中...', onProgress }: UploadOptions,
  batch: (onProgress?: OnProgress) => Promise<Result>,
): Promise<Result> {
  if (!showLoading) return batch(onProgress);
  // Makes room for the number: '上传中...' with a share of 0.756 becomes '上传中 75%'. Rounding down
  // keeps 100% for a share of 1.
  const name = loadingText.replace(/\.+$/, '');
  return loading.run(
    ({ setText }) =>
      batch((share) => {
        setText(`${name} ${Math.floor(share * 100)}%`);
        onProgress?.(share);
      }),
    { loadingText },
  );
}

async function uploadEach(
  assets: UploadAsset[],
  {
    concurrency = DEFAULT_CONCURRENCY,
    role,
    account = getAccount(role),
    onProgress,
  }: UploadOptions,
  uploadOnce: typeof putOnce,
  upload: (asset: UploadAsset, onProgress: OnProgress) => Promise<UploadResult>,
): Promise<UploadResult[]> {
  // After a failure the others still go up, while another try already tells of them.
  let hasEnded = false;
  const tell: OnProgress = (share) => !hasEnded && onProgress?.(share);
  const uris = assets.map(({ uri }) => uri);
  // Without a listener `splitProgress` gets undefined and doesn't read the sizes of the files.
  const progress = await splitProgress(uris, onProgress && tell);
  return mapWithConcurrency(assets, concurrency, (asset, index) =>
    uploadOnce({
      account,
      uri: asset.uri,
      // Not called if the file is there already or on its way. `report` belongs to the shared
      // upload, which tells everyone who follows it, this batch through `progress[index]`.
      send: (report) => upload(asset, report),
      onProgress: progress[index],
    }),
  ).finally(() => {
    hasEnded = true;
  });
}
