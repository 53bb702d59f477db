/*
 * Answers requests for images, either with a picture drawn on the spot or with the bytes of an
 * uploaded file. The key from the address is tried as a banner first, then as a folder and name
 * handed to that folder's drawing function, and last as an uploaded object. Drawing functions
 * return undefined for names they don't know, which is what lets the search go on and end in a
 * 404.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { sendBytes } from '../http/bytes';
import { IMAGES_PATH } from '../http/origins';
import { readPath } from '../http/read-path';
import { findById } from '../world/ids';
import type { World } from '../world/world';
import { drawArticleCover } from './article-covers';
import { drawAvatar } from './avatars';
import { drawCertificate } from './certificates';
import { drawGroup, drawOfficial } from './chat-portraits';
import { drawDronePhoto } from './drone-photos';
import { drawBrandLogo } from './goods/brand-logos';
import { drawDescription } from './goods/descriptions';
import { drawGoods } from './goods/draw-goods';
import { drawPostPhoto } from './posts/photos';
import { drawTitle } from './posts/titles';
import { drawService } from './services';
import { drawStoreFront } from './store-fronts';

/**
 * Read once as the module loads, by a path relative to the working directory: the process has to
 * start above the sandbox folder, and a changed banner shows after a restart.
 */
const BANNERS = new Map(
  readdirSync('sandbox/pictures/banners').map((name) => [
    `banners/${name}`,
    readFileSync(`sandbox/pictures/banners/${name}`),
  ]),
);
const CACHE = 'max-age=86400';
/** Any other type could open as a page or run as a script of the image address. */
const SHOWN_TYPES = /^(image\/(gif|heic|heif|jpeg|png|webp)|video\/(mp4|quicktime|webm))$/;

/** Uploaded files by their keys; portraits and the like are drawn from their names. */
export function answerImage(world: World, request: IncomingMessage, response: ServerResponse) {
  const key = readPath(request.url).slice(IMAGES_PATH.length);
  // Phones show no SVG pictures, so some parts of the app ask for the same one as a PNG file.
  const drawnKey = key.replace(/\.png$/, '.svg');
  const drawing = BANNERS.get(drawnKey) ?? draw(world, drawnKey);
  // An empty string counts as no drawing and falls through to the uploads.
  if (drawing) {
    const headers = { 'Content-Type': 'image/svg+xml', 'Cache-Control': CACHE };
    return response.writeHead(200, headers).end(drawing);
  }
  // Uploads are looked up by the key as it was asked for, since a real PNG file is stored under
  // its own ending and not under .svg.
  const object = world.objects.get(key);
  if (!object) return response.writeHead(404).end();
  const type = SHOWN_TYPES.test(object.type) ? object.type : 'application/octet-stream';
  response.setHeader('Cache-Control', CACHE).setHeader('X-Content-Type-Options', 'nosniff');
  return sendBytes(request, response, type, object.bytes);
}

/** What draws the pictures of each folder, from their names. */
const DRAWINGS = new Map<string, (name: string, world: World) => string | undefined>([
  ['articles', drawArticleCover],
  ['avatars', (name) => drawOfficial(name) ?? drawAvatar(name)],
  ['brands', drawLogoOfBrand],
  ['certificates', drawHeldCertificate],
  ['drones', drawDronePhoto],
  ['goods', drawGoodsView],
  ['groups', drawGroup],
  ['posts', drawPostPhoto],
  ['services', drawServiceView],
  ['stores', drawFrontOfStore],
  ['titles', drawTitleOfPost],
]);

function draw(world: World, key: string) {
  // For goods/12-3.svg the folder is goods and the name 12-3. A key of another form leaves both
  // undefined, so the map finds nothing and the result is undefined.
  const [, folder, name] = key.match(/^([a-z]+)\/([a-z\d-]+)\.svg$/) ?? [];
  return DRAWINGS.get(folder)?.(name, world);
}

function drawHeldCertificate(name: string, { accounts }: World) {
  // The account's id stands before the first dash and the kind after it; anything behind a second
  // dash is dropped.
  const [number, kind] = name.split('-');
  const holder = findById(accounts, number);
  return holder && drawCertificate(kind, holder);
}

function drawLogoOfBrand(name: string, { brands }: World) {
  const brand = findById(brands, name);
  return brand && drawBrandLogo(brand);
}

function drawGoodsView(name: string, world: World) {
  // 12 gives the card, 12-3 the third view and 12-text-2 the second description. Other endings,
  // such as 12-5, leave the id undefined.
  const [, id, number, text] = name.match(/^(\d+)(?:-([1-4])|-text-([1-3]))?$/) ?? [];
  const goods = findById(world.goods, id);
  if (!goods) return undefined;
  if (text) return drawDescription(goods, Number(text) as 1 | 2 | 3);
  const view = number ? (Number(number) as 1 | 2 | 3 | 4) : 'card';
  return drawGoods(goods, view);
}

function drawServiceView(name: string) {
  // The lazy group leaves a final -1 or -2 to the view; a greedy one would swallow it. Any other
  // ending stays part of the service's name, which is then drawn square.
  const [, service, view] = name.match(/^(.+?)(?:-([12]))?$/) ?? [];
  return drawService(service, view ? (Number(view) as 1 | 2) : 'square');
}

function drawFrontOfStore(name: string, { stores }: World) {
  const store = findById(stores, name);
  return store && drawStoreFront(store.kind, store.name);
}

function drawTitleOfPost(name: string, { posts }: World) {
  const post = findById(posts, name);
  return post && drawTitle(post.title, post.id);
}
