/*
 * Checks a call to the video service by building its HMAC-SHA256 signature again from the stored
 * secret. The Authorization header is split into key id, scope, signed header names and signature,
 * and these drive the steps after it. Cheap checks of token, age and scope come first, each with
 * its own code, and the signature is compared last.
 */
import { createHash, createHmac } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { StorageKeys } from '../world/stored-objects';

const ALGORITHM = 'HMAC-SHA256';
const MOST_SKEW_MS = 15 * 60_000;

/** What is wrong with the signature of a call to the video service, in its own words. */
export function findVodSignatureFault(
  { method, url = '', headers }: IncomingMessage,
  storageKeys: Map<string, StorageKeys>,
): string | undefined {
  const read = (name: string) => String(headers[name] ?? '').trim();
  // A header of another shape leaves all parts undefined, and the search for the keys then refuses
  // it.
  const [, keyId, scope, names, signature] =
    read('authorization').match(
      /^HMAC-SHA256 Credential=([^/]+)\/(.+), SignedHeaders=(.+), Signature=(.+)$/,
    ) ?? [];
  const keys = storageKeys.get(keyId);
  if (!keys) return 'InvalidAccessKey';
  if (read('x-security-token') !== keys.sessionToken) return 'InvalidSecurityToken';
  if (Date.now() / 1000 >= keys.expiredTime) return 'ExpiredToken';
  const date = read('x-date');
  // A date that can't be read gives NaN, which is never below the limit, so it is refused as well.
  if (!(Math.abs(Date.now() - parseDate(date)) < MOST_SKEW_MS)) return 'RequestTimeTooSkewed';
  // The scope must name the day of x-date: 20250312T080910Z needs
  // "20250312/cn-north-1/vod/request".
  if (scope !== `${date.slice(0, 8)}/cn-north-1/vod/request`) return 'InvalidCredential';
  for (const name of ['host', 'x-date', 'x-content-sha256', 'content-type', 'x-security-token']) {
    if (!names.split(';').includes(name)) return 'MissingSignedHeader';
  }

  const { pathname, searchParams } = new URL(url, 'http://127.0.0.1');
  // Sorted by name, so the order in the address doesn't matter: "b=2&a=1" is signed as "a=1&b=2".
  const query = [...searchParams]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
  const signed = names.split(';').map((name) => `${name}:${read(name)}\n`);
  const request = [method, pathname, query, signed.join(''), names, sha256('')].join('\n');
  // Each part of the scope is signed with the result of the one before, starting from the secret,
  // so the final key fits only that day and service.
  const key = scope
    .split('/')
    .reduce<string | Buffer>((above, part) => hmac(above, part).digest(), keys.tmpSecretKey);
  const text = [ALGORITHM, date, scope, sha256(request)].join('\n');
  return hmac(key, text).digest('hex') === signature ? undefined : 'SignatureDoesNotMatch';
}

/** Written without separators, as in 20250312T080910Z. */
const parseDate = (text: string) =>
  Date.parse(text.replace(/^(....)(..)(..)T(..)(..)(..)Z$/, '$1-$2-$3T$4:$5:$6Z'));
const sha256 = (text: string) => createHash('sha256').update(text).digest('hex');
const hmac = (key: string | Buffer, text: string) => createHmac('sha256', key).update(text);
