/** @jest-environment node */
import { signRequest } from '@/services/uploads/cos-signature';
import type { Sandbox } from '../server';
import { callBackend, startServices } from '../test/start-services';
import type { StorageKeys } from '../world/stored-objects';

type Keys = StorageKeys & { endpoint: string };

const PNG = Buffer.from('89504e470d0a1a0a', 'hex');

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
});

afterEach(async () => {
  // One test replaces Date.now, and the false time must not reach the next one.
  jest.restoreAllMocks();
  await sandbox.close();
});

const call = (path: string, body?: FormData) => callBackend(sandbox, `cos/${path}`, body);

interface Put {
  body?: Buffer;
  type?: string;
  /** Sent in place of the signed headers. */
  changed?: Record<string, string>;
  /**
   * Moves the start of the one-minute validity back: with 2 it began two minutes ago and ended one
   * minute ago.
   */
  signedMinutesAgo?: number;
}

/** Signs as the app does. */
async function put(key: string, { body = PNG, type = 'image/png', ...rest }: Put, keys?: Keys) {
  // Asks for new keys unless the test brings its own, as it must to see the same keys expire.
  const credentials = keys ?? (await call('sts')).data;
  const url = credentials.endpoint + key;
  const from = Math.floor(Date.now() / 1000) - (rest.signedMinutesAgo ?? 0) * 60;
  const authorization = signRequest(credentials, `${from};${from + 60}`, {
    method: 'PUT',
    path: new URL(url).pathname,
    headers: { 'Content-Type': type, 'Content-Length': String(body.length) },
  });
  // The changed headers are spread last, so they replace the signed ones after the signature is
  // made. Content-Length is signed but not set here, since fetch derives it from the body.
  const response = await fetch(url, {
    method: 'PUT',
    headers: {
      'Content-Type': type,
      'x-cos-security-token': credentials.sessionToken,
      Authorization: authorization,
      ...rest.changed,
    },
    body: new Uint8Array(body),
  });
  // Status and text in one, so a success with an empty body reads "200 " with the blank at its
  // end.
  return `${response.status} ${await response.text()}`;
}

async function look(key: string) {
  const { status, headers } = await fetch(`${sandbox.urls.api}/images/${key}`);
  return [status, headers.get('Content-Type'), headers.get('X-Content-Type-Options')];
}

test('a signed object is stored and shown, but only pictures are called pictures', async () => {
  const svg = { body: Buffer.from('<svg/>'), type: 'image/svg+xml' };
  expect(await put('uploads/a.png', {})).toBe('200 ');
  expect(await put('uploads/a.svg', svg)).toBe('200 ');
  expect(await look('uploads/a.png')).toEqual([200, 'image/png', 'nosniff']);
  // The upload keeps its type in the store, but an SVG is served as plain bytes.
  expect(await look('uploads/a.svg')).toEqual([200, 'application/octet-stream', 'nosniff']);
});

// Each row spoils one thing and leaves the rest valid, so the code shows which check refused it.
test.each<[string, Put]>([
  ['SignatureDoesNotMatch', { changed: { 'Content-Type': 'image/jpeg' } }],
  ['AccessDenied', { changed: { 'x-cos-security-token': 'another' } }],
  ['InvalidAccessKeyId', { changed: { Authorization: '' } }],
  ['RequestTimeTooSkewed', { signedMinutesAgo: 2 }],
])('an object is refused with %s', async (code, object) => {
  expect(await put('uploads/a.png', object)).toContain(code);
  // A refused object must not have been stored either.
  expect(await look('uploads/a.png')).toEqual([404, null, null]);
});

test('keys run out after half an hour', async () => {
  const { data: keys } = await call('sts');
  // Shows that the keys work at first, so the later refusal is due to their age.
  expect(await put('uploads/a.png', {}, keys)).toBe('200 ');
  // The keys last 1800 seconds, and this is 1860 later. The signing in put uses the same clock, so
  // the signature is fresh and only the keys are too old.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 31 * 60_000);
  expect(await put('uploads/a.png', {}, keys)).toContain('ExpiredToken');
});

test('a form is stored too, and its answer leads to the file', async () => {
  const form = new FormData();
  form.append('file', new File([PNG], '照片.png', { type: 'image/png' }));
  const { data } = await call('upload', form);
  // The key is made by the backend, so the test takes it from the answer.
  expect(data.url).toBe(`${sandbox.urls.api}/images/${data.key}`);
  expect(await look(data.key)).toEqual([200, 'image/png', 'nosniff']);
  // A form without a file is refused.
  expect(await call('upload', new FormData())).toMatchObject({ code: 400 });
});
