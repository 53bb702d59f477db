import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { drawAvatar } from './avatars';
import { readPath } from './built-app';
import type { World } from './world';

export const IMAGES_PATH = '/images/';

const BANNERS = new Map(
  readdirSync('sandbox/pictures/banners').map((name) => [
    `banners/${name}`,
    readFileSync(`sandbox/pictures/banners/${name}`),
  ]),
);

/** Uploaded pictures by their keys; a portrait is drawn from its name, and banners lie beside the code. */
export function answerImage(world: World, request: IncomingMessage, response: ServerResponse) {
  const key = readPath(request.url ?? '').slice(IMAGES_PATH.length);
  const name = key.match(/^avatars\/(\d+)\.svg$/)?.[1];
  const drawing = name ? drawAvatar(name) : BANNERS.get(key);
  if (!drawing) return world.objects.answerGet(key, response);
  response
    .writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' })
    .end(drawing);
}
