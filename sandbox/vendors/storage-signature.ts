/*
 * Recomputes the HMAC-SHA1 signature of an upload and compares it with the one in the
 * Authorization header, which is read like a query. The key id in it picks the stored keys that
 * the later checks need. The first check that fails gives its code; undefined means that all held.
 */
import { createHash, createHmac } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { StorageKeys } from '../world/stored-objects';

/** What is wrong with the request's signature, in the storage service's own words. */
export function findSignatureFault(
  request: IncomingMessage,
  path: string,
  storageKeys: Map<string, StorageKeys>,
): string | undefined {
  const parts = new URLSearchParams(request.headers.authorization);
  const keys = storageKeys.get(parts.get('q-ak') ?? '');
  if (!keys) return 'InvalidAccessKeyId';
  if (request.headers['x-cos-security-token'] !== keys.sessionToken) return 'AccessDenied';

  const now = Date.now() / 1000;
  const validity = parts.get('q-key-time') ?? '';
  const [from, until] = validity.split(';').map(Number);
  if (now >= keys.expiredTime) return 'ExpiredToken';
  // Written as a negation so that a missing or unreadable time is refused too: comparing with NaN
  // or undefined is false.
  if (!(from <= now && now < until)) return 'RequestTimeTooSkewed';

  const headers = (parts.get('q-header-list') ?? '')
    .split(';')
    .filter(Boolean)
    .map((name) => `${name}=${encodeURIComponent(String(request.headers[name]))}`);
  const httpText = `${request.method?.toLowerCase()}\n${path}\n\n${headers.join('&')}\n`;
  const digest = createHash('sha1').update(httpText).digest('hex');
  // The secret signs the validity first, and the resulting hex text is the key for the request.
  const signKey = hmac(keys.tmpSecretKey, validity);
  const signature = hmac(signKey, `sha1\n${parts.get('q-sign-time')}\n${digest}\n`);
  return signature === parts.get('q-signature') ? undefined : 'SignatureDoesNotMatch';
}

const hmac = (key: string, text: string) => createHmac('sha1', key).update(text).digest('hex');
