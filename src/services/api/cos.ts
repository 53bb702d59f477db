import { ApiError, type RequestOptions, request } from '@/core/http';
import { asSent, isFields, partial, recordOf, toText } from './fields';

/** Temporary keys with which the app itself puts objects into the storage service. */
const toStsCredentials = recordOf({
  tmpSecretId: toText,
  tmpSecretKey: toText,
  sessionToken: toText,
  /** Seconds or milliseconds since the epoch, also as text, or a date text. */
  expiredTime: asSent,
  bucket: toText,
  region: toText,
  /** The bucket's address where it isn't the usual one of the region. */
  endpoint: toText,
});

export type StsCredentials = ReturnType<typeof toStsCredentials>;

/** The server names the address and the key of a stored file in several ways. */
const toStoredFile = recordOf(
  partial({
    url: toText,
    fullUrl: toText,
    fileUrl: toText,
    key: toText,
    path: toText,
    filePath: toText,
  }),
);

/** An address, or a record with one. */
export type StoredFile = string | ReturnType<typeof toStoredFile>;

type CallOptions = Pick<
  RequestOptions,
  'showLoading' | 'loadingText' | 'timeout' | 'role' | 'account'
>;

interface UploadCallOptions extends CallOptions {
  /** Gets the share of the bytes that have left. */
  onProgress?: (share: number) => void;
}

/** A slow line takes long, so only an upload that stands still ends. */
export const UPLOAD_TIMEOUT_MS = 60_000;

export async function fetchStsCredentials(options: CallOptions = {}): Promise<StsCredentials> {
  const credentials = toStsCredentials(
    await request('/api/v1/cos/sts', { method: 'POST', showLoading: false, ...options }),
  );
  if (!credentials.tmpSecretKey) throw new ApiError(0, '获取上传凭证失败');
  return credentials;
}

export async function uploadFileViaBackend(
  form: FormData,
  { timeout = UPLOAD_TIMEOUT_MS, ...options }: UploadCallOptions = {},
): Promise<StoredFile> {
  const answer = await request('/api/v1/cos/upload', {
    method: 'POST',
    data: form,
    loadingText: '上传中...',
    ...options,
    stalledMs: timeout,
  });
  return isFields(answer) ? toStoredFile(answer) : toText(answer);
}
