import type { HttpAnswer } from '@/platform/send-request';
import { parseResponseJson } from './id-safe-json';

/** The clients' only answer parser: it must see the raw text, before ids are rounded. */
export function parseJsonResponse({ text, type, isDone }: HttpAnswer): unknown {
  const isJson = type.includes('application/json') || /^\s*[{[]/.test(text);
  if (text === '' || !isJson) return text;
  try {
    return parseResponseJson(text);
  } catch (error) {
    // A failed call must still fail with its status, and an expired login must still be noticed.
    if (!isDone) return text;
    throw error;
  }
}
