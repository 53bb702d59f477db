import { isSafeAddress } from '@/core/settings';
import { watchStandstill } from './watch-standstill';

export interface HttpRequest {
  url: string;
  method?: string;
  headers: Record<string, string>;
  body?: string | Blob | FormData;
  /** Milliseconds until the answer has come. */
  timeout?: number;
  /** Instead for files: a slow line takes long, so only a request that stands still ends. */
  stalledMs?: number;
  /** Gets the share of the body that has left. */
  onProgress?: (share: number) => void;
}

export interface HttpAnswer {
  status: number;
  isDone: boolean;
  /** What the `Content-Type` says. */
  type: string;
  text: string;
}

/** The request took or stood still for too long. */
export class LateError extends Error {}

/**
 * Gives every answer, whatever its status. It refuses plain http, which phones allow the whole app for
 * the sake of foreign pages and pictures.
 */
export function sendRequest({
  url,
  method = 'GET',
  headers,
  body,
  timeout = 0,
  stalledMs,
  onProgress,
}: HttpRequest): Promise<HttpAnswer> {
  if (!isSafeAddress(url)) return Promise.reject(new Error('The address must begin with https'));
  return new Promise((resolve, reject) => {
    // `fetch` doesn't tell how much has left.
    const request = new XMLHttpRequest();
    request.open(method, url);
    // Else Firefox reads an empty answer as XML, and logs that as an error.
    request.responseType = 'text';
    request.timeout = timeout;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.ontimeout = () => reject(new LateError('No answer came in time'));
    const failCut = () => reject(new Error('The request was cut off'));
    request.onerror = failCut;
    // The browser's stop button, and a page that is left and comes back.
    request.onabort = failCut;
    request.onload = () => {
      const { status, responseText: text } = request;
      const type = request.getResponseHeader('Content-Type') ?? '';
      resolve({ status, isDone: status >= 200 && status < 300, type, text });
    };
    if (stalledMs) {
      const { tellMove, end } = watchStandstill(stalledMs, () => {
        reject(new LateError('The request stands still'));
        request.abort();
      });
      request.upload.onprogress = ({ loaded, total }) => {
        tellMove();
        if (total > 0) onProgress?.(loaded / total);
      };
      request.onloadend = end;
    }
    request.send(body);
  });
}
