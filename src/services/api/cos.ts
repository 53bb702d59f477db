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

type CallOptions = Pick<RequestOptions, 'showLoading' | 'loadingText' | 'timeout' | 'role'>;

export const UPLOAD_TIMEOUT_MS = 60_000;

export async function fetchStsCredentials(options: CallOptions = {}): Promise<StsCredentials> {
  const { showLoading = false, loadingText, timeout, role } = options;
  const credentials = toStsCredentials(
    await request('/api/v1/cos/sts', { method: 'POST', showLoading, loadingText, timeout, role }),
  );
  if (!credentials.tmpSecretKey) throw new ApiError(0, '获取上传凭证失败');
  return credentials;
}

export async function uploadFileViaBackend(
  form: FormData,
  options: CallOptions = {},
): Promise<StoredFile> {
  const { showLoading, loadingText = '上传中...', timeout = UPLOAD_TIMEOUT_MS, role } = options;
  const answer = await request('/api/v1/cos/upload', {
    method: 'POST',
    data: form,
    // The HTTP client lets the platform complete this with the form's boundary.
    headers: { 'Content-Type': 'multipart/form-data' },
    showLoading,
    loadingText,
    timeout,
    role,
  });
  return isFields(answer) ? toStoredFile(answer) : toText(answer);
}
