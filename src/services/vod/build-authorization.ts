/*
 * Signs one call of the video service. Method, path, sorted query, sorted headers and the body's
 * hash make one text; its hash, the date and the scope make a second, which is signed with a key
 * derived from the secret. The signature covers all of these, so what the caller sends must match
 * what it passes here, defaults included.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { settings } from '@/core/settings';

const ALGORITHM = 'HMAC-SHA256';
const CONTENT_TYPE = 'application/x-www-form-urlencoded; charset=utf-8';

interface VodCredentials {
  accessKeyId: string;
  secretAccessKey: string;
  sessionToken?: string;
}

interface SignedRequest {
  method?: string;
  service?: string;
  region?: string;
  path?: string;
  query?: Record<string, string>;
  body?: string;
}

/** The headers that a request needs so that the video service accepts it. */
export function buildAuthorization(
  { accessKeyId, secretAccessKey, sessionToken }: VodCredentials,
  {
    method = 'GET',
    service = 'vod',
    region = 'cn-north-1',
    path = '/',
    query = {},
    body = '',
  }: SignedRequest,
): Record<string, string> {
  // Drops dashes, colons and the fraction: 2024-05-06T07:08:09.123Z becomes 20240506T070809Z,
  // whose first eight characters date the scope.
  const date = `${new Date().toISOString().replace(/[-:]|\..*/g, '')}Z`;
  const bodyHash = hashOf(body);
  const sent = {
    'X-Date': date,
    'X-Content-Sha256': bodyHash,
    'Content-Type': CONTENT_TYPE,
    ...(sessionToken && { 'X-Security-Token': sessionToken }),
  };
  // The platform itself sends the host, with its port.
  const signed = Object.entries({ ...sent, Host: new URL(settings.vodServiceUrl).host })
    .map(([name, value]) => [name.toLowerCase(), value.trim()])
    .sort(([one], [other]) => (one < other ? -1 : 1));
  const names = signed.map(([name]) => name).join(';');
  // Each header line brings its own line break, so the join leaves an empty line before the names.
  const request = [
    method,
    path,
    toQueryText(Object.entries(query).sort(([one], [other]) => (one < other ? -1 : 1))),
    signed.map((header) => `${header.join(':')}\n`).join(''),
    names,
    bodyHash,
  ].join('\n');

  const scope = [date.slice(0, 8), region, service, 'request'];
  // Each step's result is the key for the next: the secret signs the day, that signs the region,
  // and so on.
  const key = scope.reduce(sign, utf8ToBytes(secretAccessKey));
  const text = [ALGORITHM, date, scope.join('/'), hashOf(request)].join('\n');
  const credential = `${accessKeyId}/${scope.join('/')}`;
  const signature = bytesToHex(sign(key, text));
  return {
    Authorization: `${ALGORITHM} Credential=${credential}, SignedHeaders=${names}, Signature=${signature}`,
    ...sent,
  };
}

/**
 * The signature and the sent address both use this, so their escaping agrees: StoreInfos[0].Auth
 * becomes StoreInfos%5B0%5D.Auth.
 */
export const toQueryText = (pairs: [name: string, value: string][]) =>
  pairs.map((pair) => pair.map(encodeURIComponent).join('=')).join('&');

const hashOf = (text: string) => bytesToHex(sha256(utf8ToBytes(text)));
const sign = (key: Uint8Array, text: string) => hmac(sha256, key, utf8ToBytes(text));
