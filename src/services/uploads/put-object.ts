import { ApiError } from '@/core/http';
import { LateError, sendRequest } from '@/platform/send-request';
import type { StsCredentials } from '@/services/api/cos';
import { getUploadUrl } from './cos-object';
import { signRequest } from './cos-signature';
import { parseExpiredTime } from './sts-cache';
import type { OnProgress } from './types';

/** For a clock that runs fast. */
const EARLIER_SECONDS = 3600;

interface StoredObject {
  key: string;
  bytes: Blob;
  contentType: string;
  /** How many milliseconds the request may stand still. */
  timeout: number;
  onProgress: OnProgress;
}

/** Puts the bytes into the storage service. */
export async function putObject(
  { key, bytes, contentType, timeout, onProgress }: StoredObject,
  credentials: StsCredentials,
): Promise<void> {
  const url = getUploadUrl(credentials, key);
  const from = Math.floor(Date.now() / 1000) - EARLIER_SECONDS;
  const until = Math.floor(parseExpiredTime(credentials.expiredTime) / 1000);
  const authorization = signRequest(credentials, `${from};${until}`, {
    method: 'PUT',
    path: decodeURIComponent(new URL(url).pathname),
    // The platform itself sends the length, and lets no script do it.
    headers: { 'Content-Type': contentType, 'Content-Length': String(bytes.size) },
  });
  const { status, isDone, text } = await sendRequest({
    method: 'PUT',
    url,
    headers: {
      'Content-Type': contentType,
      'x-cos-security-token': credentials.sessionToken,
      Authorization: authorization,
    },
    body: bytes,
    stalledMs: timeout,
    onProgress,
  }).catch((error: unknown) => {
    const isLate = error instanceof LateError;
    throw new ApiError(0, isLate ? 'COS 上传超时' : 'COS 上传网络异常');
  });
  if (!isDone) throw new ApiError(status, `COS 上传失败 (${status})`, text);
}
