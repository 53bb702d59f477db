/*
 * Loads a built web app into memory once and answers requests from that map. Reading, rewriting,
 * compressing and choosing headers happen at the start, so a request is just a lookup by decoded
 * path. Files that change on disk later are not noticed.
 */
import { readdir, readFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { type Answer, send } from './answer';
import { readPath } from './read-path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const WITH_ADDRESSES = /\.(html|js)$/;
const WORTH_PACKING = /\.(css|html|js|json|map|svg|ttf)$/;
const NAMED_BY_CONTENT = /[.-][0-9a-f]{32}[.@]/;

/**
 * `packed` is the gzip form of `body`, present just for text-like types.
 */
interface AppFile {
  body: Buffer;
  packed?: Buffer;
  headers: Record<string, string>;
}

type Rewrite = (text: string) => string;

/**
 * Serves the built app from memory. Only files that were found at the start can be asked for, so no
 * path leads out of the folder. `rewrite` changes the addresses that the build carries.
 */
export async function serveBuiltApp(folder: string, rewrite?: Rewrite): Promise<Answer> {
  const files = await readFiles(folder, rewrite);

  return (request, response) => {
    const path = readPath(request.url);
    // An unknown path without an extension is taken for a route inside the app, as `/user/mall`,
    // and gets index.html. With an extension it is a missing file and gets 404.
    const file = files.get(path) ?? (extname(path) ? undefined : files.get('/index.html'));
    if (!file) {
      const message = files.size > 0 ? '没有这个文件' : '应用还没有构建，请先运行 npm run build';
      return send(response, 404, 'text', message);
    }
    const packed = /\bgzip\b/.test(String(request.headers['accept-encoding'])) && file.packed;
    if (packed) response.setHeader('Content-Encoding', 'gzip');
    response.writeHead(200, file.headers).end(packed || file.body);
  };
}

async function readFiles(folder: string, rewrite?: Rewrite): Promise<Map<string, AppFile>> {
  // A folder that cannot be read counts as empty, so the server still starts and answers with the
  // hint to build.
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  const files = entries
    .filter((entry) => entry.isFile())
    .map(async (entry): Promise<[string, AppFile]> => {
      const path = join(entry.parentPath, entry.name);
      let body = await readFile(path);
      // Must come before the compression below, or the packed form would carry the old addresses.
      if (rewrite && WITH_ADDRESSES.test(path)) body = Buffer.from(rewrite(body.toString('utf8')));
      // After a rewrite the same name can stand for different content, so such a build is never
      // cached for long.
      const lasting = !rewrite && NAMED_BY_CONTENT.test(entry.name);
      // Keys look like request paths on any platform: `assets\a.png` becomes `/assets/a.png`.
      return [
        `/${relative(folder, path).split(sep).join('/')}`,
        {
          body,
          packed: WORTH_PACKING.test(path) ? await promisify(gzip)(body) : undefined,
          headers: {
            'Cache-Control': lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
            'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream',
            Vary: 'Accept-Encoding',
          },
        },
      ];
    });
  return new Map(await Promise.all(files));
}
