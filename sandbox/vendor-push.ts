import { randomBytes } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { ApiRouter, HttpRefusal } from './api-router';
import { checkAppKey } from './vendor-analytics';
import type { World } from './world';

interface Device {
  /** Each as "type:alias". */
  aliases: Set<string>;
  /** One for each window that has the app open; the newest one gets the notifications. */
  lines: ServerResponse[];
}

const EVENTS_PATH = '/push/events/';

export function openPush(world: World) {
  const router = new ApiRouter(world);
  const devices = new Map<string, Device>();

  // A device keeps its token, also when this service has forgotten it since.
  router.openPost('/push/register', ({ body }) => {
    checkAppKey(body.appKey);
    const deviceToken = text(body.deviceToken) || randomBytes(22).toString('hex');
    if (!devices.has(deviceToken)) devices.set(deviceToken, { aliases: new Set(), lines: [] });
    return { deviceToken };
  });

  const aliasesOf = (deviceToken: unknown) => {
    const device = devices.get(text(deviceToken));
    if (!device) throw new HttpRefusal(404, '设备未注册');
    return device.aliases;
  };
  router.openPost('/push/alias/set', ({ body }) => {
    aliasesOf(body.deviceToken).add(`${text(body.type)}:${text(body.alias)}`);
  });
  router.openPost('/push/alias/remove', ({ body }) => {
    aliasesOf(body.deviceToken).delete(`${text(body.type)}:${text(body.alias)}`);
  });

  // For whoever tries the app: a notification arrives and is tapped, unless "clicked" is false. The
  // alias is a user id or a login phone; the answer counts the devices that it reached.
  // curl 127.0.0.1:8103/push/notify -d '{"alias":"13800000001","custom":{"path":"/user/order"}}'
  router.openPost('/push/notify', ({ body }) => {
    const { alias, custom = {}, clicked = true } = body;
    const event = { event: 'remoteNotification', data: { clicked, presented: true, custom } };
    const reached = [...devices.values()].filter(
      ({ aliases, lines }) =>
        lines.length > 0 && [...aliases].some((known) => known.endsWith(`:${text(alias)}`)),
    );
    for (const { lines } of reached) lines.at(-1)?.write(`${JSON.stringify(event)}\n`);
    return { devices: reached.length };
  });

  return (request: IncomingMessage, response: ServerResponse) => {
    const { method, url = '' } = request;
    const device = url.startsWith(EVENTS_PATH)
      ? devices.get(url.slice(EVENTS_PATH.length))
      : undefined;
    if (method === 'GET' && device) return keepLineOpen(device, response);
    return router.answer(request, response);
  };
}

function keepLineOpen(device: Device, response: ServerResponse) {
  device.lines.push(response);
  response.on('close', () => device.lines.splice(device.lines.indexOf(response), 1));
  response.writeHead(200, { 'Content-Type': 'application/x-ndjson; charset=utf-8' });
  response.flushHeaders();
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');
