import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import { readWholeBody } from '../http/read-body';
import { readPath } from '../http/read-path';
import { randomToken } from '../world/random-token';
import type { World } from '../world/world';

export const IM_FILES_PATH = '/im/files/';

/** Gives the key under which a file may come, once. */
export function openUpload(world: World, name: string): string {
  // Names can end like "10#亩", which means something else within an address.
  const [ending = ''] = extname(name).match(/^\.[a-z\d]+$/i) ?? [];
  const key = `uploads/${randomToken()}${ending.toLowerCase()}`;
  world.awaitedFiles.add(key);
  return key;
}

export async function takeImFile(world: World, request: IncomingMessage, response: ServerResponse) {
  const key = readPath(request.url).slice(IM_FILES_PATH.length);
  if (request.method !== 'PUT' || !world.awaitedFiles.delete(key)) {
    return response.writeHead(403).end();
  }
  const bytes = await readWholeBody(request);
  if (!bytes) return;
  world.objects.set(key, { type: request.headers['content-type'] ?? '', bytes });
  response.writeHead(200).end();
}
