/*
 * Signs a storage request with HMAC-SHA1 in two steps: the secret key signs the validity period,
 * and the result signs a digest of the request. The header names that are sent and the headers
 * that are signed both come from listHeaders, so they agree in content and order.
 */
import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

interface SignedRequest {
  method: string;
  /** As it was before it was encoded for the address. */
  path: string;
  headers: Record<string, string>;
}

interface SecretKeys {
  tmpSecretId: string;
  tmpSecretKey: string;
}

/** The storage service's `Authorization` header; `validity` is "start;end" in seconds. */
export function signRequest(keys: SecretKeys, validity: string, request: SignedRequest): string {
  const signKey = hmacHex(keys.tmpSecretKey, validity);
  return [
    'q-sign-algorithm=sha1',
    `q-ak=${keys.tmpSecretId}`,
    `q-sign-time=${validity}`,
    `q-key-time=${validity}`,
    `q-header-list=${listHeaders(request)
      .map(([name]) => name)
      .join(';')}`,
    'q-url-param-list=',
    `q-signature=${computeSignature(signKey, validity, request)}`,
  ].join('&');
}

function computeSignature(signKey: string, validity: string, request: SignedRequest) {
  const headers = listHeaders(request).map((header) => header.join('='));
  // The empty third entry is the place of the query parameters, of which there are none; the last
  // one makes the text end in a line break.
  const httpText = [request.method.toLowerCase(), request.path, '', headers.join('&'), ''];
  const digest = bytesToHex(sha1(utf8ToBytes(httpText.join('\n'))));
  return hmacHex(signKey, `sha1\n${validity}\n${digest}\n`);
}

function listHeaders({ headers }: SignedRequest): [string, string][] {
  return Object.entries(headers)
    .map(([name, value]): [string, string] => [encode(name).toLowerCase(), encode(value)])
    .sort(([a], [b]) => (a < b ? -1 : 1));
}

function encode(text: string): string {
  // encodeURIComponent leaves these five characters alone, but the signature needs them encoded
  // too: "(" becomes %28.
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}

function hmacHex(key: string, text: string): string {
  // A signing key that is itself a result of this function goes in as its hex text, not as the
  // bytes it stands for.
  return bytesToHex(hmac(sha1, utf8ToBytes(key), utf8ToBytes(text)));
}
