import type { AxiosResponseHeaders } from 'axios';
import { parseResponseJson } from './id-safe-json';

/** The clients' only answer parser: it must see the raw text, before ids are rounded. */
export function parseJsonResponse(body: unknown, headers: AxiosResponseHeaders): unknown {
  if (typeof body !== 'string' || body === '') return body;
  const isJson =
    String(headers.get('content-type')).includes('application/json') || /^\s*[{[]/.test(body);
  if (!isJson) return body;
  try {
    return parseResponseJson(body);
  } catch {
    return JSON.parse(body);
  }
}
