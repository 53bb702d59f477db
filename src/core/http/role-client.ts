/*
 * Sends one role's requests and turns every answer into data or an error. A call notes the session
 * epoch, opens the loading entry, and lets exchange build, send and parse; the entry closes before
 * the answer is judged. The HTTP status is checked first, then the code in the envelope, and
 * either may end the session if the epoch is still the same.
 */
import { onRequestLoadingEnd, onRequestLoadingStart } from '@/core/loading';
import { type AppRole, getRoleStorage, getSessionEpoch } from '@/core/storage';
import { LateError, sendRequest } from '@/platform/send-request';
import { API_CONFIG, REQUEST_TIMEOUT_MS } from './api-config';
import {
  API_SUCCESS_CODES,
  getFailureText,
  isApiEnvelope,
  SESSION_END_CODES,
} from './api-envelope';
import { ApiError, NoAnswerError } from './api-error';
import { parseJsonResponse } from './parse-json-response';
import type { RequestOptions } from './request-options';
import { notifyUnauthorized } from './unauthorized';

export interface RoleRequest extends RequestOptions {
  url: string;
}

/** One role's way to the backend. */
export class RoleClient {
  baseURL: string;
  /** What carries the requests. */
  send = sendRequest;

  constructor(private readonly role: AppRole) {
    this.baseURL = API_CONFIG[role].baseURL;
  }

  /** Gives the answer without its envelope. */
  async request(config: RoleRequest): Promise<{ status: number; data: unknown }> {
    // Taken before sending, because the login may change while the answer is on its way.
    const sessionEpoch = getSessionEpoch(this.role);
    // The same object goes to the start and the end, with metadata of its own, so the caller's
    // config stays untouched.
    const loading = { ...config, metadata: {} };
    onRequestLoadingStart(loading);
    // As exchange is async, even a body that can't be written as JSON gives a rejection, and the
    // loading entry still closes.
    const { status, isDone, body } = await this.exchange(config).finally(() =>
      onRequestLoadingEnd(loading),
    );

    if (!isDone) {
      const isExpired = status === 401 && !config.skipAuth && !config.skipUnauthorizedHandler;
      // Awaited, so the caller sees the failure only after the session has been dealt with.
      if (isExpired) await this.endSession(sessionEpoch);
      throw new ApiError(status, getFailureText(body) ?? `请求失败 (${status})`, body);
    }
    if (config.skipBusinessCheck || !isApiEnvelope(body)) return { status, data: body };
    if (API_SUCCESS_CODES.includes(body.code)) return { status, data: body.data };
    // Not awaited, so a slow handler can't hold back the refusal.
    if (SESSION_END_CODES.includes(body.code)) void this.endSession(sessionEpoch);
    throw new ApiError(body.code, getFailureText(body) ?? String(body.message ?? '请求失败'), body);
  }

  private async exchange(config: RoleRequest) {
    // With stalledMs the default timeout is 0 in place of 15 seconds, as a large file may rightly
    // take longer; a timeout that the caller gives still applies.
    const { url, params, data, stalledMs, timeout = stalledMs ? 0 : REQUEST_TIMEOUT_MS } = config;
    const isReady = data === undefined || typeof data === 'string' || data instanceof FormData;
    const request = {
      method: config.method,
      url: (/^https?:/.test(url) ? url : this.baseURL + url) + toQuery(params),
      headers: this.stampHeaders(config),
      body: isReady ? data : JSON.stringify(data),
      timeout,
      stalledMs,
      onProgress: config.onProgress,
    };
    // Covers the sending alone. An error from parsing the answer below keeps its own kind and
    // isn't taken for a lost network.
    const answer = await this.send(request).catch((error: unknown) => {
      const isLate = error instanceof LateError;
      throw new NoAnswerError(isLate ? '请求超时，请稍后重试' : '网络异常，请检查网络连接');
    });
    return { ...answer, body: parseJsonResponse(answer) };
  }

  /**
   * The caller's headers come after the defaults and can replace the content type, but the role,
   * time and token come last and win over the same names.
   */
  private stampHeaders({ data, headers, skipAuth }: RequestOptions): Record<string, string> {
    const token = skipAuth ? null : getRoleStorage(this.role).getAccessToken();
    return {
      Accept: 'application/json',
      // The platform itself names the type of a form, with its boundary.
      ...(data && !(data instanceof FormData) && { 'Content-Type': 'application/json' }),
      ...headers,
      'X-App-Role': this.role,
      'X-Request-Time': String(Date.now()),
      ...(token && { Authorization: `Bearer ${token}` }),
    };
  }

  /** A late answer to a request of an earlier session must not end the one that began since. */
  private async endSession(sessionEpoch: number) {
    if (sessionEpoch === getSessionEpoch(this.role)) await notifyUnauthorized(this.role);
  }
}

function toQuery(params: RequestOptions['params'] = {}) {
  // Only undefined is left out; 0 and an empty text are sent. So { page: 0, word: undefined }
  // gives "?page=0", and without any pair there is no question mark.
  const pairs = Object.entries(params).flatMap(([name, value]) =>
    value === undefined ? [] : [[name, String(value)]],
  );
  return pairs.length > 0 ? `?${new URLSearchParams(pairs)}` : '';
}
