/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Sandbox, startSandbox } from '../server';

/**
 * The 32 hex digits make this a name that would be cached for a year if the file were not
 * rewritten.
 */
const HASHED = 'entry-0123456789abcdef0123456789abcdef.js';

let folder: string;
let sandbox: Sandbox;

beforeAll(async () => {
  const parent = mkdtempSync(join(tmpdir(), 'built-app-'));
  // Lies next to the served folder, exactly where a path with one `..` would land.
  writeFileSync(join(parent, 'secret.txt'), 'secret');
  folder = join(parent, 'dist');
  mkdirSync(folder);
  writeFileSync(join(folder, 'index.html'), `<script src="/${HASHED}"></script>`);
  writeFileSync(join(folder, HASHED), 'api="http://127.0.0.1:8101/images",share="127.0.0.1:8102"');
  sandbox = await startSandbox({ ports: 'free', appFolder: folder });
});

afterAll(async () => {
  await sandbox.close();
  rmSync(join(folder, '..'), { recursive: true });
});

test('the app of a private sandbox talks to that sandbox', async () => {
  const { api, site } = sandbox.urls;
  const script = await fetch(`${sandbox.urls.app}/${HASHED}`);
  expect(await script.text()).toBe(`api="${api}/images",share="${new URL(site).host}"`);
  // The next sandbox puts other addresses into the file of this name.
  expect(script.headers.get('cache-control')).toBe('no-cache');
});

// A path without an extension gets index.html, so app routes answer 200. '/%' cannot be decoded,
// is kept as it is and has no extension either.
test.each([
  ['/', 200],
  ['/user/mall?id=1', 200],
  ['/missing.png', 404],
  ['/../secret.txt', 404],
  ['/%2e%2e/secret.txt', 404],
  ['/%', 200],
])('%s is answered with %i', async (path, status) => {
  const { hostname, port } = new URL(sandbox.urls.app);
  // fetch would resolve the `..` before sending; request sends the path as written.
  const answer = await new Promise((resolve) => {
    request({ hostname, port, path }, (response) => {
      resolve(response.statusCode);
      // Drains the body so that the connection can finish.
      response.resume();
    }).end();
  });
  expect(answer).toBe(status);
});
