import { randomBytes } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import type { Answer } from '../http/answer';
import { ApiRouter, HttpRefusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import type { World } from '../world/world';
import { checkAppKey } from './analytics';

interface Device {
  /** Each as "type:alias". */
  aliases: Set<string>;
  /** One for each window that has the app open; the newest one gets the notifications. */
  lines: ServerResponse[];
}

const EVENTS_PATH = '/push/events/';

export function openPush(world: World, tryCalls: TryCalls): Answer {
  const router = new ApiRouter(world);
  const devices = new Map<string, Device>();

  // A device keeps its token, also when this service has forgotten it since.
  router.openPost('/push/register', ({ body }) => {
    checkAppKey(body.appKey);
    const deviceToken = readText(body.deviceToken) || randomBytes(22).toString('hex');
    if (!devices.has(deviceToken)) devices.set(deviceToken, { aliases: new Set(), lines: [] });
    return { deviceToken };
  });

  const aliasesOf = (deviceToken: unknown) => {
    const device = devices.get(readText(deviceToken));
    if (!device) throw new HttpRefusal(404, '设备未注册');
    return device.aliases;
  };
  router.openPost('/push/alias/set', ({ body }) => {
    aliasesOf(body.deviceToken).add(`${readText(body.type)}:${readText(body.alias)}`);
  });
  router.openPost('/push/alias/remove', ({ body }) => {
    aliasesOf(body.deviceToken).delete(`${readText(body.type)}:${readText(body.alias)}`);
  });

  /** The alias is a user id or a login phone. Gives how many devices the event has reached. */
  function send(alias: string, event: string, data: object): number {
    const reached = [...devices.values()].filter(
      ({ aliases, lines }) =>
        lines.length > 0 && [...aliases].some((known) => known.endsWith(`:${alias}`)),
    );
    for (const { lines } of reached) lines.at(-1)?.write(`${JSON.stringify({ event, data })}\n`);
    return reached.length;
  }

  world.notify = ({ phone }, custom) => send(phone, 'message', { custom });

  tryCalls.add(
    'push/notify',
    'A notification arrives and is tapped at once, unless "clicked" is false: its page opens',
    { alias: '13800000001', custom: { path: '/user/mall' } },
    ({ body: { alias, custom = {}, clicked = true } }) => ({
      devices: send(readText(alias), 'remoteNotification', { clicked, presented: true, custom }),
    }),
  );

  return (request, response) => {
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
  // Firefox hands an answer over only when some of it has come: a blank before the first event.
  response.write(' ');
}
