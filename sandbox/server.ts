/*
 * Runs the sandbox: a set of loopback servers, one for each origin, that all work on a single
 * world. The order inside furnish matters, because the servers must listen before their ports are
 * known, the ports give the urls, and the handlers take both. Requests pass the door check before
 * they reach an origin's own answer, except on the foreign origin. startSandbox adds the cleanup,
 * so a caller gets either a complete sandbox or an error after the loopback was closed.
 */
import type { Server } from 'node:http';
import { openBackend } from './api/backend';
import type { Answer } from './http/answer';
import { serveBuiltApp } from './http/built-app';
import { Loopback, portOf } from './http/loopback';
import { addressChanger, BUILT_PORTS, IMAGES_PATH, mapOrigins, type Origins } from './http/origins';
import { answerAtTheDoor, isForeign } from './http/own-app-only';
import { TryCalls } from './http/try-calls';
import { answerWebSite, openForeignSite, openOwnSite } from './site/web-site';
import { attachImRelay } from './vendors/im-relay';
import { openVendors } from './vendors/vendors';
import { startAnswering } from './world/chats/answering';
import { createWorld, type World } from './world/world';

interface SandboxOptions {
  /** 'free' takes any free ports, so that a test has a world of its own. */
  ports?: 'free';
  /**
   * Goes to createWorld as it is, undefined included.
   */
  accessTokenSeconds?: number;
  /**
   * Where the built app's files lie; 'dist' when left out.
   */
  appFolder?: string;
  /** Where the app runs when a development server shows it. */
  appOrigin?: string;
}

export interface Sandbox {
  /**
   * The app entry is appOrigin when that was given, not the address of the loopback server.
   */
  urls: Origins<string>;
  world: World;
  /** The code with which this phone could log in now. */
  lastSmsCode(phone: string): string | undefined;
  close(): Promise<void>;
}

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const loopback = new Loopback();
  try {
    // The await has to stay: a bare return would let a rejection pass by the catch below, and the
    // servers would stay open.
    return await furnish(loopback, options);
  } catch (error) {
    await loopback.close();
    throw error;
  }
}

async function furnish(loopback: Loopback, options: SandboxOptions): Promise<Sandbox> {
  // Port 0 lets the system choose a free port, so several sandboxes can run side by side.
  const servers = await mapOrigins((origin) =>
    loopback.open(options.ports === 'free' ? 0 : BUILT_PORTS[origin]),
  );
  // Read back from the servers instead of BUILT_PORTS, since port 0 turns into a real number only
  // once a server listens.
  const ports = await mapOrigins((origin) => portOf(servers[origin]));
  const urls = await mapOrigins((origin) => `http://127.0.0.1:${ports[origin]}`);
  if (options.appOrigin) urls.app = options.appOrigin;
  const world = createWorld(options.accessTokenSeconds);
  // A truthy result from the door check ends the matter: answer is then not called for that
  // request.
  const serve = (origin: keyof Origins<Server>, answer: Answer) =>
    servers[origin].on('request', (request, response) => {
      if (!answerAtTheDoor(request, response, urls.app)) answer(request, response);
    });

  // Shared by the backend and the vendors, so both see the same calls.
  const tryCalls = new TryCalls(world);
  // Not awaited yet: the handler below waits for this same promise on each request, so it can be
  // attached at once. The await before the return makes a failed start reject furnish instead of
  // surfacing at the first request.
  const builtApp = serveBuiltApp(options.appFolder ?? 'dist', addressChanger(ports));
  serve('app', async (request, response) => (await builtApp)(request, response));
  serve('api', openBackend(world, urls, tryCalls));
  serve('pages', openOwnSite(world, urls));
  serve('site', (request, response) => answerWebSite(world, request, response));
  serve('vendors', openVendors(world, tryCalls));
  // A stranger has no door: frames without an origin get its files too.
  servers.foreign.on('request', openForeignSite(urls));
  // Node emits upgrades apart from requests, so the door check in serve never sees them. Listeners
  // run in the order they were added, which puts this one ahead of whatever attachImRelay adds.
  servers.vendors.on('upgrade', (request, socket) => {
    if (isForeign(request, urls.app)) socket.destroy();
  });
  const isOnline = attachImRelay(servers.vendors, world, urls.api + IMAGES_PATH);
  // startAnswering runs now; what it returns is the listener that runs when the vendors server
  // closes.
  servers.vendors.on('close', startAnswering(world, isOnline));

  await builtApp;
  return {
    urls,
    world,
    lastSmsCode: (phone) => world.smsCodes.current(phone),
    close: () => loopback.close(),
  };
}
