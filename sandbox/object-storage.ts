import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { readPath } from './built-app';
import { readBody } from './read-body';
import { findSignatureFault, type StorageKeys } from './storage-signature';

interface StoredObject {
  type: string;
  bytes: Buffer;
}

export const MAX_OBJECT_BYTES = 20 * 1024 * 1024;
/** Stands before the object's key, as the bucket's host name does in real life. */
export const BUCKET_PATH = '/storage/';
const VALID_SECONDS = 1800;
/** Any other type could open as a page or run as a script of the image address. */
const SHOWN_TYPES = /^image\/(gif|heic|heif|jpeg|png|webp)$/;

/** The storage service. It takes an object from whoever signs with keys that the backend gave out. */
export class ObjectStorage {
  private readonly objects = new Map<string, StoredObject>();
  private readonly keys = new Map<string, StorageKeys>();

  issueKeys(): StorageKeys {
    const keys = {
      tmpSecretId: randomText(),
      tmpSecretKey: randomText(),
      sessionToken: randomText(),
      expiredTime: Math.floor(Date.now() / 1000) + VALID_SECONDS,
    };
    this.keys.set(keys.tmpSecretId, keys);
    return keys;
  }

  save(key: string, object: StoredObject) {
    this.objects.set(key, object);
  }

  has(key: string): boolean {
    return this.objects.has(key);
  }

  async answerPut(request: IncomingMessage, response: ServerResponse) {
    const refuse = (status: number, code: string) =>
      response
        .writeHead(status, { 'Content-Type': 'application/xml' })
        .end(`<Error><Code>${code}</Code></Error>`);

    if (request.method !== 'PUT') return refuse(405, 'MethodNotAllowed');
    const path = readPath(request.url ?? '');
    const fault = findSignatureFault(request, path, (secretId) => this.keys.get(secretId));
    if (fault) return refuse(403, fault);
    const size = Number(request.headers['content-length']);
    if (Number.isNaN(size)) return refuse(411, 'MissingContentLength');
    if (size > MAX_OBJECT_BYTES) return refuse(400, 'EntityTooLarge');

    // Nobody waits for an answer when the sender has left.
    const bytes = await readBody(request).catch(() => undefined);
    if (!bytes) return;
    this.save(path.slice(BUCKET_PATH.length), {
      type: request.headers['content-type'] ?? '',
      bytes,
    });
    response.writeHead(200).end();
  }

  answerGet(key: string, response: ServerResponse) {
    const object = this.objects.get(key);
    if (!object) return response.writeHead(404).end();
    const { type, bytes } = object;
    response
      .writeHead(200, {
        'Cache-Control': 'max-age=86400',
        'Content-Type': SHOWN_TYPES.test(type) ? type : 'application/octet-stream',
        'X-Content-Type-Options': 'nosniff',
      })
      .end(bytes);
  }
}

const randomText = () => randomBytes(24).toString('base64url');
