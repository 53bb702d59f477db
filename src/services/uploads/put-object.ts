import { ApiError } from '@/core/http';
import type { StsCredentials } from '@/services/api/cos';
import { getUploadUrl } from './cos-object';
import { signRequest } from './cos-signature';
import { parseExpiredTime } from './sts-cache';
import { isTimeout, vendorRequest } from './vendor-request';

/** For a clock that runs fast. */
const EARLIER_SECONDS = 3600;

/** Puts the bytes into the storage service. */
export async function putObject(
  key: string,
  bytes: Blob,
  contentType: string,
  credentials: StsCredentials,
  timeout: number,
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
  const answer = await vendorRequest({
    method: 'PUT',
    url,
    headers: {
      'Content-Type': contentType,
      'x-cos-security-token': credentials.sessionToken,
      Authorization: authorization,
    },
    data: bytes,
    timeout,
  }).catch((error: unknown) => {
    throw new ApiError(0, isTimeout(error) ? 'COS 上传超时' : 'COS 上传网络异常');
  });
  const { status, isDone, text } = answer;
  if (!isDone) throw new ApiError(status, `COS 上传失败 (${status})`, text);
}
