import type { IncomingMessage, Server, ServerResponse } from 'node:http';
import { registerAdBanner } from './api/ad-banner';
import { registerAdBillboard } from './api/ad-billboard';
import { registerAddress } from './api/address';
import { registerAnnouncement } from './api/announcement';
import { registerAppVersion } from './api/app-version';
import { registerContentReport } from './api/content-report';
import { registerCos } from './api/cos';
import { registerFeedback } from './api/feedback';
import { registerIm } from './api/im';
import { registerLiveness } from './api/liveness';
import { registerLocation } from './api/location';
import { registerLogin } from './api/login';
import { registerMap } from './api/map';
import { registerPay } from './api/pay';
import { registerPilotHomepage } from './api/pilot-homepage';
import { registerProfile } from './api/profile';
import { registerPublish } from './api/publish';
import { ApiRouter } from './api-router';
import { serveBuiltApp } from './built-app';
import { attachImRelay } from './im-relay';
import { answerImage, IMAGES_PATH } from './images';
import { Loopback, portOf } from './loopback';
import { BUCKET_PATH } from './object-storage';
import { answerAtTheDoor, isForeign } from './own-app-only';
import { addressChanger, BUILT_PORTS, localSettings, type Places } from './places';
import { openAnalytics } from './vendor-analytics';
import { openPay } from './vendor-pay';
import { openPush } from './vendor-push';
import { answerMapSite, answerPushVendorSite, answerWebSite } from './web-site';
import { createWorld, type World } from './world';

type Answer = (request: IncomingMessage, response: ServerResponse) => unknown;

const FREE_PORTS: Places<number> = { app: 0, api: 0, site: 0, vendors: 0 };

interface SandboxOptions {
  /** 'free' takes any free ports, so that a test has a world of its own. */
  ports?: Places<number> | 'free';
  accessTokenSeconds?: number;
  /** Shows the login codes in the terminal. */
  printCodes?: boolean;
  appFolder?: string;
  /** Where the app runs when a development server shows it. */
  appOrigin?: string;
}

export interface Sandbox {
  urls: Places<string>;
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
  const appOrigin = options.appOrigin ?? urlOf(ports.app);
  const serve = (server: Server, answer: Answer) =>
    server.on('request', (request, response) => {
      if (!answerAtTheDoor(request, response, appOrigin)) answer(request, response);
    });

  const builtApp = serveBuiltApp(options.appFolder ?? 'dist', addressChanger(ports));
  serve(app, async (request, response) => (await builtApp)(request, response));

  const world = createWorld(options.accessTokenSeconds ?? 600);
  const router = new ApiRouter(world);
  registerLogin(router, world, {
    smsLogSalt: localSettings.EXPO_PUBLIC_SMS_LOG_SALT ?? '',
    deliverSms: (phone, code) => {
      if (options.printCodes) console.log(`Login code for ${phone}: ${code}`);
    },
  });
  registerIm(router, world);
  registerAdBanner(router, urlOf(ports.site));
  registerAdBillboard(router, world);
  registerAddress(router, world);
  registerAnnouncement(router);
  registerAppVersion(router, urlOf(ports.site));
  registerContentReport(router, world);
  registerFeedback(router);
  registerLiveness(router, world, { siteUrl: urlOf(ports.site), appOrigin });
  registerLocation(router, world);
  registerMap(router);
  registerPay(router, world);
  registerPilotHomepage(router, world);
  registerProfile(router, world);
  registerPublish(router, world);
  registerCos(router, world, {
    bucketUrl: urlOf(ports.vendors) + BUCKET_PATH,
    imagesUrl: urlOf(ports.api) + IMAGES_PATH,
  });
  serve(api, (request, response) =>
    request.url?.startsWith(IMAGES_PATH)
      ? answerImage(world, request, response)
      : router.answer(request, response),
  );

  serve(site, (request, response) => answerWebSite(world, request, response));

  const answerPush = openPush(world);
  const answerAnalytics = openAnalytics(world);
  const answerPay = openPay(world);
  serve(vendors, (request, response) => {
    if (request.url?.startsWith('/push')) return answerPush(request, response);
    if (request.url?.startsWith('/analytics')) return answerAnalytics(request, response);
    if (request.url?.startsWith('/pay')) return answerPay(request, response);
    if (request.url?.startsWith(BUCKET_PATH)) return world.objects.answerPut(request, response);
    if (request.url?.startsWith('/navigation')) return answerMapSite(request, response);
    return answerPushVendorSite(request, response);
  });
  vendors.on('upgrade', (request, socket) => {
    if (isForeign(request, appOrigin)) socket.destroy();
  });
  attachImRelay(vendors, world);

  await builtApp;
  return {
    urls: {
      app: appOrigin,
      api: urlOf(ports.api),
      site: urlOf(ports.site),
      vendors: urlOf(ports.vendors),
    },
    world,
    lastSmsCode: (phone) => world.smsCodes.current(phone),
    close: () => loopback.close(),
  };
}

const urlOf = (port: number) => `http://127.0.0.1:${port}`;
