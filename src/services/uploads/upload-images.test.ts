/*
 * Runs the upload code against a local HTTP server that plays three parts: it serves the files to
 * upload, hands out credentials as the backend does, and takes the uploads. A received upload is
 * not answered at once but put into `uploads`, so each test decides when, how and in which order
 * the requests end. A file's content is its own name, by which a test knows it in whatever order
 * the requests arrive. What has been sent is remembered across tests by session and address, so
 * each test begins with a new session.
 */
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { waitFor } from '@testing-library/react';
import { userHttp } from '@/core/http';
import { loading } from '@/core/loading';
import { startSessionEpoch } from '@/core/storage';
import { clearStsCache, type UploadAsset, uploadImages } from '@/services/uploads';

interface Upload {
  /** Name of the file that its content tells. */
  content: string;
  /**
   * The path behind the bucket, or the whole path of a form for the backend.
   */
  key: string;
  headers: IncomingHttpHeaders;
  answer(status: number, body?: string): void;
  drop(): void;
}

let base: string;
let uploads: Upload[];
let expiredTime: unknown;
let credentialCalls: number;

/** Files to read, the backend, and the storage service, whose answers the tests give. */
const server = createServer(async (request, response) => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', '*');
  response.setHeader(
    'Access-Control-Allow-Headers',
    request.headers['access-control-request-headers'] ?? '',
  );
  const path = request.url ?? '';
  if (path === '/files/missing.png') return response.writeHead(404).end();
  // '/files/' has 7 characters, so '/files/1.png' is answered with '1.png'. Preflight requests end
  // here as well.
  if (request.method !== 'POST' && request.method !== 'PUT') return response.end(path.slice(7));

  const chunks: Buffer[] = [];
  // An upload is listed only once its whole body is here, so no test answers one halfway.
  for await (const chunk of request) chunks.push(chunk);
  if (path === '/api/v1/cos/sts') {
    credentialCalls += 1;
    const keys = { tmpSecretId: 'id', tmpSecretKey: 'key', sessionToken: 'token' };
    const data = { ...keys, expiredTime, endpoint: `${base}/bucket/` };
    return response.end(JSON.stringify({ code: 0, data }));
  }
  uploads.push({
    content: Buffer.concat(chunks).toString(),
    key: path.replace('/bucket/', ''),
    headers: request.headers,
    answer: (status, body) => response.writeHead(status).end(body),
    drop: () => response.destroy(),
  });
});

beforeAll(async () => {
  // Port 0 lets the system choose a free one.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  userHttp.baseURL = base;
});

afterAll(() => {
  // Some tests leave uploads unanswered, and `close` alone would wait for their connections.
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  uploads = [];
  credentialCalls = 0;
  expiredTime = Date.now() + 600_000;
  clearStsCache();
  // What others have uploaded is nothing to the next person.
  startSessionEpoch('user');
});

const files = (...names: string[]): UploadAsset[] =>
  names.map((name) => ({ uri: `${base}/files/${name}` }));
/**
 * The length must match exactly, so a request too many fails the wait as well. The copy stays as
 * it is while further uploads arrive.
 */
const uploadsOf = async (count: number) => {
  // The first one waits for the modules, too.
  await waitFor(() => expect(uploads).toHaveLength(count), { timeout: 10_000 });
  return uploads.slice();
};
/**
 * Turns a failure into a value. It also handles the rejection at once, as a batch may fail while
 * the test still waits for requests.
 */
const outcome = (batch: Promise<unknown>) => batch.catch((error: unknown) => error);

test('three files go up at once, and results stand in the order of the files', async () => {
  const shares: number[] = [];
  const batch = uploadImages(files('1.png', '2.HEIC', '3', '4.bmp', '5.gif?v=1'), 'cos', {
    showLoading: true,
    onProgress: (share) => shares.push(share),
  });
  const [first, second, third] = await uploadsOf(3);
  expect(loading.getSnapshot().loadingText).toBe('上传中...');
  // Each answer frees one of the three places, which lets the fourth and the fifth file go up.
  third.answer(200);
  second.answer(204);
  const [, , , fourth, fifth] = await uploadsOf(5);
  fifth.answer(200);
  fourth.answer(200);
  // By their contents the files have 5, 6, 1, 5 and 9 bytes, 26 together. If 1.png is the one
  // still open, the others alone make 21/26, about 0.81. An unanswered file counts for 0.99 of its
  // size at most, so the text can't reach 100%.
  await waitFor(() => expect(shares.at(-1)).toBeGreaterThan(0.7));
  expect(loading.getSnapshot().loadingText).toMatch(/^上传中 [789]\d%$/);
  // All bytes have left, but one answer is missing.
  expect(shares.at(-1)).toBeLessThan(1);
  first.answer(200);

  const results = await batch;
  // Requests may arrive in any order, but each content begins with the number of its file, so
  // sorting restores the order of the batch.
  const sent = [...uploads].sort((a, b) => a.content.localeCompare(b.content));
  expect(results).toEqual(sent.map(({ key }) => ({ url: key, key })));
  // A name without an extension becomes a jpg, and a bmp keeps its extension in the key while its
  // type is sent as JPEG.
  expect(sent.map(({ key, headers }) => [key.split('.')[1], headers['content-type']])).toEqual([
    ['png', 'image/png'],
    ['heic', 'image/heic'],
    ['jpg', 'image/jpeg'],
    ['bmp', 'image/jpeg'],
    ['gif', 'image/gif'],
  ]);
  expect(shares.at(-1)).toBe(1);
  // Sorting changes nothing, which means that the share never falls.
  expect(shares).toEqual([...shares].sort((one, other) => one - other));
  expect(credentialCalls).toBe(1);
  expect(loading.getSnapshot().visible).toBe(false);
  // A foreign company gets no header of the app's own.
  expect(first.headers).toMatchObject({ 'x-cos-security-token': 'token' });
  expect(first.headers).not.toHaveProperty('x-app-role');
});

test('one failure fails the batch, while the other files still go up', async () => {
  const onProgress = jest.fn();
  const options = { showLoading: true, onProgress };
  const batch = outcome(uploadImages(files('1', '2', '3', '4', '5'), 'cos', options));
  const started = await uploadsOf(3);
  started.find(({ content }) => content === '2')?.answer(500, '<Error/>');
  expect(await batch).toMatchObject({
    name: 'ApiError',
    status: 500,
    message: 'COS 上传失败 (500)',
    data: '<Error/>',
  });
  expect(loading.getSnapshot().visible).toBe(false);
  // The failed batch must be silent from here on, although its remaining files still make
  // progress.
  onProgress.mockClear();
  for (const { content, answer } of started) if (content !== '2') answer(200);
  const others = (await uploadsOf(5)).slice(3);

  // Another try, without the first file, waits for those on their way and sends only the second.
  const secondTry = uploadImages(files('2', '3', '4', '5'), 'cos');
  // File 3 is there, and 4 and 5 are merely followed. The failure of 2 made it forgotten, so the
  // sixth request is for 2.
  const again = (await uploadsOf(6))[5];
  expect(again.content).toBe('2');
  for (const { answer } of [...others, again]) answer(200);
  // File 2 went up twice, and its last key is the one that succeeded.
  const keyOf = (name: string) => uploads.findLast(({ content }) => content === name)?.key;
  expect((await secondTry).map(({ key }) => key)).toEqual(['2', '3', '4', '5'].map(keyOf));
  expect(onProgress).not.toHaveBeenCalled();
  // Both files are there by now, so the count stays at 6. The new session below knows nothing of
  // them and sends 2 again.
  await uploadImages(files('2', '5'), 'cos');
  expect(uploads).toHaveLength(6);
  startSessionEpoch('user');
  const anothers = uploadImages(files('2'), 'cos');
  (await uploadsOf(7))[6].answer(200);
  await anothers;
});

test('refused credentials are replaced, and what they have sent stays', async () => {
  const batch = outcome(uploadImages(files('1', '2'), 'cos'));
  const started = await uploadsOf(2);
  // The 403 brings a second round with new credentials. File 1 is remembered, so the third request
  // carries 2 alone, and another 403 ends the batch.
  for (const { content, answer } of started) answer(content === '1' ? 200 : 403);
  (await uploadsOf(3))[2].answer(403, '<Error/>');
  expect(await batch).toMatchObject({ message: 'COS 上传失败 (403)', data: '<Error/>' });
  expect(uploads[2].content).toBe('2');
  expect(credentialCalls).toBe(2);
});

test('a file that hung on a line that is gone is sent anew for the next try', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const batch = outcome(uploadImages(files('1', '2'), 'cos'));
  const [one, other] = await uploadsOf(2);
  one.drop();
  expect(await batch).toMatchObject({ message: 'COS 上传网络异常' });
  const secondTry = uploadImages(files('1', '2'), 'cos');
  const again = (await uploadsOf(3))[2];
  // The second try has only followed this upload so far. When it breaks, the file is sent anew, as
  // the fourth request, and the try doesn't fail with it.
  other.drop();
  for (const { answer } of [again, (await uploadsOf(4))[3]]) answer(200);
  expect(await secondTry).toHaveLength(2);
});

test.each([
  ['a lost network', 'lost', 'cos', 'COS 上传网络异常'],
  ['a late answer', 'late', 'cos', 'COS 上传超时'],
  ['a late answer of the backend', 'late', 'backend', '请求超时，请稍后重试'],
  ['a missing file', 'missing.png', 'cos', '读取本地图片失败'],
] as const)('%s has its own message', async (_name, file, mode, message) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // A late file is never answered, so its 300 ms run out. The missing one fails on its 404, before
  // anything is uploaded.
  const batch = outcome(uploadImages(files(file), mode, { timeout: 300 }));
  if (file === 'lost') (await uploadsOf(1))[0].drop();
  expect(await batch).toMatchObject({ name: 'ApiError', status: 0, message });
});

test('a script that was stopped for a while takes no upload for stalled', async () => {
  const batch = outcome(uploadImages(files('1'), 'cos', { timeout: 300 }));
  const [{ answer }] = await uploadsOf(1);
  // This loop blocks the server too, which runs in the same process, for five times the timeout.
  // The answer follows 100 ms after waking, so an upload judged by the clock alone would already
  // be late.
  const wakesAt = Date.now() + 1500;
  while (Date.now() < wakesAt);
  setTimeout(() => answer(200), 100);
  expect(await batch).toHaveLength(1);
});

test('a drawn signature goes up from a temporary file of its own', async () => {
  const drawn: Blob[] = [];
  // `push` returns the new length, so the addresses end in drawn-1 and drawn-2, which the server
  // can serve. The blobs are kept to check their sizes.
  URL.createObjectURL = (blob) => `${base}/files/drawn-${drawn.push(blob as Blob)}`;
  URL.revokeObjectURL = jest.fn();
  const signature = { fileName: 'signature.png', mimeType: 'image/png' };
  const batch = uploadImages(
    ['YQ==', 'Yg\n=='].map((text) => ({ ...signature, uri: `data:image/png;base64,${text}` })),
    'cos',
  );
  for (const { answer } of await uploadsOf(2)) answer(200);
  expect(await batch).toEqual([
    {
      url: expect.stringMatching(/^uploads\/\d{8}\/\d{13}_[a-z\d]{8}\.png$/),
      key: expect.any(String),
    },
    expect.anything(),
  ]);
  // 'YQ==' and 'Yg==' stand for one byte each, and the line break inside the second adds nothing.
  expect(drawn.map(({ size }) => size)).toEqual([1, 1]);
  expect(URL.revokeObjectURL).toHaveBeenCalledTimes(2);
});

// The first address lacks ';base64', the second the comma that must precede the content.
test.each([
  ['data:image/png,abc', '暂不支持非 base64 编码的 data URI'],
  ['data:image/png;base64', '无效的 data URI 格式'],
])('%s is refused', async (uri, message) => {
  expect(await outcome(uploadImages([{ uri }], 'cos'))).toMatchObject({ status: 0, message });
});

test.each([
  ['a text', 'https://a.test/1.png', { url: 'https://a.test/1.png' }],
  ['a record', { fileUrl: '/1.png', path: 'a/1.png' }, { url: '/1.png', key: 'a/1.png' }],
  ['an empty text', '', { message: '上传响应格式异常', data: '' }],
  ['a key alone', { key: 'a' }, { message: '上传响应格式异常', data: { key: 'a' } }],
])('the backend may answer a form with %s', async (_name, data, expected) => {
  const batch = outcome(uploadImages(files('1.png'), 'backend'));
  const [{ key, content, headers, answer }] = await uploadsOf(1);
  answer(200, JSON.stringify({ code: 0, data }));
  expect(key).toBe('/api/v1/cos/upload');
  expect(headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
  expect(content).toMatch(/name="file"; filename="image_\d+\.png"\r\nContent-Type: image\/png\r\n/);
  const results = await batch;
  // A failed batch gives the error itself in place of a list.
  expect(Array.isArray(results) ? results[0] : results).toMatchObject(expected);
});
