/*
 * Turns the answers of an axios client into plain data or an ApiError. Answers that axios accepts
 * go through unwrapEnvelope, the others through failWithApiError; both close the loading entry
 * first and may end the session. They rely on the role and epoch that the request side left in the
 * metadata.
 */
import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import { onRequestLoadingEnd } from '@/core/loading';
import { getSessionEpoch } from '@/core/storage';
import {
  API_SUCCESS_CODES,
  getFailureText,
  isApiEnvelope,
  SESSION_END_CODES,
} from './api-envelope';
import { ApiError, NoAnswerError } from './api-error';
import type { HookedRequest } from './request-options';
import { notifyUnauthorized } from './unauthorized';

export function attachResponseInterceptor(client: AxiosInstance): void {
  // The second handler doesn't see what the first one throws, so a refusal in an envelope isn't
  // converted twice.
  client.interceptors.response.use(unwrapEnvelope, failWithApiError);
}

function unwrapEnvelope(response: AxiosResponse<unknown>): AxiosResponse<unknown> {
  const config: HookedRequest = response.config;
  const body = response.data;
  onRequestLoadingEnd(config);
  if (config.skipBusinessCheck || !isApiEnvelope(body)) return response;
  if (API_SUCCESS_CODES.includes(body.code)) {
    response.data = body.data;
    return response;
  }
  // Not awaited: the caller gets the refusal at once, while an HTTP 401 below waits for the
  // handler.
  if (SESSION_END_CODES.includes(body.code)) void endSession(config);
  throw new ApiError(body.code, getFailureText(body) ?? String(body.message ?? '请求失败'), body);
}

async function failWithApiError(failure: unknown): Promise<never> {
  if (!isAxiosError<unknown>(failure)) throw failure;
  const config: HookedRequest | undefined = failure.config;
  onRequestLoadingEnd(config);

  const status = failure.response?.status ?? 0;
  const body = failure.response?.data;
  if (status === 401 && !config?.skipAuth && !config?.skipUnauthorizedHandler) {
    await endSession(config);
  }
  // Must come before the check for a missing response, since a timeout has none either and would
  // read as a lost network.
  if (failure.code === 'ETIMEDOUT') throw new NoAnswerError('请求超时，请稍后重试', body);
  if (!failure.response) throw new NoAnswerError('网络异常，请检查网络连接');
  throw new ApiError(status, getFailureText(body) ?? `请求失败 (${status})`, body);
}

/** A late answer to a request of an earlier session must not end the one that began since. */
async function endSession(config?: HookedRequest): Promise<void> {
  const { role = 'user', sessionEpoch } = config?.metadata ?? {};
  // A request without a recorded epoch can't be told from a current one, so it does end the
  // session.
  if (sessionEpoch === undefined || sessionEpoch === getSessionEpoch(role)) {
    await notifyUnauthorized(role);
  }
}
