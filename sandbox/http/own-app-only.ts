import type { IncomingMessage, ServerResponse } from 'node:http';
import { send } from './answer';
import { IMAGES_PATH } from './origins';

/**
 * Every page in the same browser can send requests to this machine, and a foreign host name can be
 * made to point here. Only the app's own origin is served, under the loopback address alone.
 * Pictures may stand in any page: the frames that show merchants' markup have no origin at all.
 */
export function isForeign(request: IncomingMessage, appOrigin: string): boolean {
  const { host, origin } = request.headers;
  // Phones name the service itself as the origin of their sockets.
  const trusted = [undefined, appOrigin, `http://${ownHost(request)}`];
  const isPicture = isRead(request) && request.url?.startsWith(IMAGES_PATH);
  return host !== ownHost(request) || !(isPicture || trusted.includes(origin));
}

/** Answers what must not go further: foreign requests and the browser's questions before a call. */
export function answerAtTheDoor(
  request: IncomingMessage,
  response: ServerResponse,
  appOrigin: string,
): boolean {
  if (request.headers.host === `localhost:${request.socket.localPort}` && isRead(request)) {
    response.writeHead(307, { Location: `http://${ownHost(request)}${request.url}` }).end();
    return true;
  }
  if (isForeign(request, appOrigin)) {
    send(response, 403, 'text', '来源不受信任');
    return true;
  }
  response.setHeader('Vary', 'Origin');
  if (request.headers.origin) response.setHeader('Access-Control-Allow-Origin', appOrigin);
  if (request.method !== 'OPTIONS') return false;
  response
    .writeHead(204, {
      'Access-Control-Allow-Methods': 'GET, POST, PUT',
      'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
      'Access-Control-Max-Age': '7200',
    })
    .end();
  return true;
}

const ownHost = (request: IncomingMessage) => `127.0.0.1:${request.socket.localPort}`;

const isRead = (request: IncomingMessage) => request.method === 'GET' || request.method === 'HEAD';
