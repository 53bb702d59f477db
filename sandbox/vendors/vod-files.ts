/*
 * Takes the bytes of a video, tells its address and plays it. takeVideo leaves the file with its
 * pending upload, and it can be played only after the commit in answerVodOpenApi has made a video
 * of it. tellVideoAddress then trades an id and a token for an address with the video's name, by
 * which playVideo finds it.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { crc32 } from 'node:zlib';
import { parseFields } from '@/services/api/fields';
import { type Answer, send } from '../http/answer';
import { sendBytes } from '../http/bytes';
import { readBody, readWholeBody } from '../http/read-body';
import { readPath } from '../http/read-path';
import type { World } from '../world/world';
import { VOD_FILES_PATH } from './vod-open-api';

export const VOD_PLAY_PATH = '/vod/play';
export const VOD_CLIPS_PATH = '/vod/clips/';

/** Takes the file that was announced, whole and unharmed. */
export async function takeVideo(world: World, request: IncomingMessage, response: ServerResponse) {
  const storeUri = readPath(request.url).slice(VOD_FILES_PATH.length);
  const upload = [...world.videos.uploads.values()].find((known) => known.storeUri === storeUri);
  // The last test is needed: with an unknown address and no Authorization header, both sides of
  // the comparison are undefined and thus equal.
  if (request.method !== 'POST' || request.headers.authorization !== upload?.auth || !upload) {
    return send(response, 403, 'text', 'AccessDenied');
  }
  const bytes = await readWholeBody(request);
  if (!bytes) return;
  // The checksum has eight hex digits, so a small one needs its zeros: "ab12" becomes "0000ab12".
  if (crc32(bytes).toString(16).padStart(8, '0') !== request.headers['content-crc32']) {
    return send(response, 400, 'text', 'ChecksumMismatch');
  }
  // Sending the file again before the commit replaces it.
  upload.file = { type: 'video/mp4', bytes };
  send(response, 200, 'text', '');
}

/** Tells where a video plays to whoever has a token for it. The address outlives the token. */
export async function tellVideoAddress(
  world: World,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { vid, playAuthToken } = parseFields(String(await readBody(request))) ?? {};
  const video = world.videos.findToPlay(vid, playAuthToken);
  if (!video) return send(response, 403, 'json', '{}');
  const url = `http://${request.headers.host}${VOD_CLIPS_PATH}${video.name}.mp4`;
  send(response, 200, 'json', JSON.stringify({ url }));
}

export const playVideo =
  ({ videos: { videos } }: World): Answer =>
  (request, response) => {
    // Turns "/vod/clips/abc.mp4" into "abc", undoing what tellVideoAddress put together.
    const name = readPath(request.url).slice(VOD_CLIPS_PATH.length, -'.mp4'.length);
    const video = [...videos.values()].find((known) => known.name === name);
    if (!video) return response.writeHead(404).end();
    // Without a mark of their own, browsers keep no parts of a file.
    response.setHeader('Cache-Control', 'max-age=86400').setHeader('ETag', `"${name}"`);
    return sendBytes(request, response, video.type, video.bytes);
  };
