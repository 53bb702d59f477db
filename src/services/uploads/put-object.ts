import axios, { isAxiosError } from 'axios';
import { ApiError } from '@/core/http';
import type { StsCredentials } from '@/services/api/cos';
import { getUploadUrl } from './cos-object';
import { signRequest } from './cos-signature';
import { parseExpiredTime } from './sts-cache';

/** For a clock that runs fast. */
const EARLIER_SECONDS = 3600;

/** Puts the bytes into the storage service: another company's, so none of the app's headers go there. */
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
  const response = await axios
    .put<string>(url, bytes, {
      headers: {
        'Content-Type': contentType,
        'x-cos-security-token': credentials.sessionToken,
        Authorization: authorization,
      },
      timeout,
      transitional: { clarifyTimeoutError: true },
      // The bytes of phones would be taken for a record, and an answer in digits for a number.
      transformRequest: [],
      transformResponse: [],
      validateStatus: null,
    })
    .catch((error: unknown) => {
      const isLate = isAxiosError(error) && error.code === 'ETIMEDOUT';
      throw new ApiError(0, isLate ? 'COS 上传超时' : 'COS 上传网络异常');
    });
  if (response.status < 200 || response.status > 299) {
    throw new ApiError(response.status, `COS 上传失败 (${response.status})`, response.data);
  }
}
