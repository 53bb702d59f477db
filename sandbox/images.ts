/*
 * Answers picture requests from three sources in turn: banners read at load, SVG drawings made
 * from the key, and uploaded objects.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { drawAvatar } from './avatars';
import { readPath } from './built-app';
import { drawCertificate } from './certificates';
import { drawDronePhoto } from './drone-photos';
import type { World } from './world';

export const IMAGES_PATH = '/images/';

/**
 * Read as the module loads, with paths relative to the working directory, so the process must
 * start in the project's root.
 */
const BANNERS = new Map(
  readdirSync('sandbox/pictures/banners').map((name) => [
    `banners/${name}`,
    readFileSync(`sandbox/pictures/banners/${name}`),
  ]),
);

/** Uploaded pictures by their keys; portraits and the like are drawn from their names. */
export function answerImage(world: World, request: IncomingMessage, response: ServerResponse) {
  const key = readPath(request.url ?? '').slice(IMAGES_PATH.length);
  const drawing = BANNERS.get(key) ?? draw(world, key);
  // Keys that nothing was drawn for, including certificates of unknown accounts, go on to the
  // uploaded objects.
  if (!drawing) return world.objects.answerGet(key, response);
  response
    .writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' })
    .end(drawing);
}

function draw(world: World, key: string): string | undefined {
  // `certificates/7-2.svg` gives folder `certificates`, number `7` and kind `2`; without a match
  // all three are undefined.
  const [, folder, number, kind] = key.match(/^(\w+)\/(\d+)(?:-(\d+))?\.svg$/) ?? [];
  if (folder === 'avatars') return drawAvatar(number);
  if (folder === 'drones') return drawDronePhoto(number);
  if (folder !== 'certificates') return undefined;
  const holder = world.accounts.find(({ id }) => String(id) === number);
  return holder && drawCertificate(kind, holder);
}
