/*
 * Gives out short-lived keys and stores the objects that are uploaded with them. The keys wait in
 * world.storageKeys under their id, where the signature check finds them again. An upload that
 * passes ends up in world.objects.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readWholeBody } from '../http/read-body';
import { readPath } from '../http/read-path';
import { randomToken } from '../world/random-token';
import type { StorageKeys } from '../world/stored-objects';
import type { World } from '../world/world';
import { findSignatureFault } from './storage-signature';

/** Stands before the object's key, as the bucket's host name does in real life. */
export const BUCKET_PATH = '/storage/';
const VALID_SECONDS = 1800;

export function issueStorageKeys(world: World): StorageKeys {
  const keys = {
    tmpSecretId: randomToken(),
    tmpSecretKey: randomToken(),
    sessionToken: randomToken(),
    expiredTime: Math.floor(Date.now() / 1000) + VALID_SECONDS,
  };
  // Must happen before the keys are handed over, since an unknown id is refused.
  world.storageKeys.set(keys.tmpSecretId, keys);
  return keys;
}

/** Takes an object from whoever signs with keys that the backend gave out. */
export async function answerStorage(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const refuse = (status: number, code: string) =>
    response
      .writeHead(status, { 'Content-Type': 'application/xml' })
      .end(`<Error><Code>${code}</Code></Error>`);

  if (request.method !== 'PUT') return refuse(405, 'MethodNotAllowed');
  const path = readPath(request.url);
  // Gets the path with its prefix, because the signature covers all of it.
  const fault = findSignatureFault(request, path, world.storageKeys);
  if (fault) return refuse(403, fault);
  if (!request.headers['content-length']) return refuse(411, 'MissingContentLength');

  const bytes = await readWholeBody(request);
  // Without a whole body nothing is stored, and no answer is written here.
  if (!bytes) return;
  const type = request.headers['content-type'] ?? '';
  // The prefix is cut off here: "/storage/uploads/a.png" is stored as "uploads/a.png".
  world.objects.set(path.slice(BUCKET_PATH.length), { type, bytes });
  response.writeHead(200).end();
}
