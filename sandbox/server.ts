import type { Server } from 'node:http';
import { openBackend } from './api/backend';
import type { Answer } from './http/answer';
import { serveBuiltApp } from './http/built-app';
import { Loopback, portOf } from './http/loopback';
import { addressChanger, BUILT_PORTS, type Origins } from './http/origins';
import { answerAtTheDoor, isForeign } from './http/own-app-only';
import { answerWebSite } from './site/web-site';
import { attachImRelay } from './vendors/im-relay';
import { openVendors } from './vendors/vendors';
import { createWorld, type World } from './world/world';

const FREE_PORTS: Origins<number> = { app: 0, api: 0, site: 0, vendors: 0 };

interface SandboxOptions {
  /** 'free' takes any free ports, so that a test has a world of its own. */
  ports?: Origins<number> | 'free';
  accessTokenSeconds?: number;
  appFolder?: string;
  /** Where the app runs when a development server shows it. */
  appOrigin?: string;
}

export interface Sandbox {
  urls: Origins<string>;
  world: World;
  /** The code with which this phone could log in now. */
  lastSmsCode(phone: string): string | undefined;
  close(): Promise<void>;
}

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const loopback = new Loopback();
  try {
    return await furnish(loopback, options);
  } catch (error) {
    await loopback.close();
    throw error;
  }
}

async function furnish(loopback: Loopback, options: SandboxOptions): Promise<Sandbox> {
  const wanted = options.ports === 'free' ? FREE_PORTS : (options.ports ?? BUILT_PORTS);
  const app = await loopback.open(wanted.app);
  const api = await loopback.open(wanted.api);
  const site = await loopback.open(wanted.site);
  const vendors = await loopback.open(wanted.vendors);
  const ports = {
    app: portOf(app),
    api: portOf(api),
    site: portOf(site),
    vendors: portOf(vendors),
  };
  const urls = {
    app: options.appOrigin ?? urlOf(ports.app),
    api: urlOf(ports.api),
    site: urlOf(ports.site),
    vendors: urlOf(ports.vendors),
  };
  const world = createWorld(options.accessTokenSeconds);
  const serve = (server: Server, answer: Answer) =>
    server.on('request', (request, response) => {
      if (!answerAtTheDoor(request, response, urls.app)) answer(request, response);
    });

  const builtApp = serveBuiltApp(options.appFolder ?? 'dist', addressChanger(ports));
  serve(app, async (request, response) => (await builtApp)(request, response));
  serve(api, openBackend(world, urls));
  serve(site, (request, response) => answerWebSite(world, request, response));
  serve(vendors, openVendors(world));
  vendors.on('upgrade', (request, socket) => {
    if (isForeign(request, urls.app)) socket.destroy();
  });
  attachImRelay(vendors, world);

  await builtApp;
  return {
    urls,
    world,
    lastSmsCode: (phone) => world.smsCodes.current(phone),
    close: () => loopback.close(),
  };
}

const urlOf = (port: number) => `http://127.0.0.1:${port}`;
