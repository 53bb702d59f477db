import type { IncomingMessage, ServerResponse } from 'node:http';
import { drawAvatar } from './avatars';

/** The picture store. Nothing lies in it: a portrait is drawn from its name. */
export function answerImage(request: IncomingMessage, response: ServerResponse) {
  const name = request.url?.match(/^\/images\/avatars\/(\d+)\.svg$/)?.[1];
  if (!name) return response.writeHead(404).end();
  response
    .writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' })
    .end(drawAvatar(name));
}
