import type { AxiosResponseHeaders } from 'axios';
import { parseResponseJson } from './id-safe-json';

/** The clients' only answer parser: it must see the raw text, before ids are rounded. */
export function parseJsonResponse(
  body: unknown,
  headers: AxiosResponseHeaders,
  status = 200,
): unknown {
  if (typeof body !== 'string' || body === '') return body;
  const isJson =
    String(headers.get('content-type')).includes('application/json') || /^\s*[{[]/.test(body);
  if (!isJson) return body;
  try {
    return parseResponseJson(body);
  } catch (error) {
    // A failed call must still fail with its status, and an expired login must still be noticed.
    if (status < 200 || status > 299) return body;
    throw error;
  }
}
