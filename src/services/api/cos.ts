import { ApiError, type RequestOptions, request } from '@/core/http';
import { toFields, toText } from './fields';

/** Temporary keys with which the app itself puts objects into the storage service. */
export interface StsCredentials {
  tmpSecretId: string;
  tmpSecretKey: string;
  sessionToken: string;
  /** Seconds or milliseconds since the epoch, also as text, or a date text. */
  expiredTime: unknown;
  bucket: string;
  region: string;
  /** The bucket's address where it isn't the usual one of the region. */
  endpoint: string;
}

type CallOptions = Pick<RequestOptions, 'showLoading' | 'loadingText' | 'timeout' | 'role'>;

export const UPLOAD_TIMEOUT_MS = 60_000;

export async function fetchStsCredentials(options: CallOptions = {}): Promise<StsCredentials> {
  const { showLoading = false, loadingText, timeout, role } = options;
  const answer = toFields(
    await request('/api/v1/cos/sts', { method: 'POST', showLoading, loadingText, timeout, role }),
  );
  const credentials = {
    tmpSecretId: toText(answer.tmpSecretId),
    tmpSecretKey: toText(answer.tmpSecretKey),
    sessionToken: toText(answer.sessionToken),
    expiredTime: answer.expiredTime,
    bucket: toText(answer.bucket),
    region: toText(answer.region),
    endpoint: toText(answer.endpoint),
  };
  if (!credentials.tmpSecretKey) throw new ApiError(0, '获取上传凭证失败');
  return credentials;
}

/** Gives the stored file as the server names it: an address, or a record with one. */
export function uploadFileViaBackend(form: FormData, options: CallOptions = {}): Promise<unknown> {
  const { showLoading, loadingText = '上传中...', timeout = UPLOAD_TIMEOUT_MS, role } = options;
  return request('/api/v1/cos/upload', {
    method: 'POST',
    data: form,
    // The HTTP client lets the platform complete this with the form's boundary.
    headers: { 'Content-Type': 'multipart/form-data' },
    showLoading,
    loadingText,
    timeout,
    role,
  });
}
