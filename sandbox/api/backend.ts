/*
 * Puts the backend together and returns the one function that answers its requests. The endpoint
 * families fill a router at the start, and those that keep data share the same world. After that
 * the beginning of a request's path decides whether the pictures, the try calls or the router
 * answer it.
 */
import type { Answer } from '../http/answer';
import { ApiRouter } from '../http/api-router';
import { IMAGES_PATH, type Origins } from '../http/origins';
import { TRY_PATH, type TryCalls } from '../http/try-calls';
import { answerImage } from '../pictures/images';
import type { World } from '../world/world';
import { registerAdBanner } from './ad-banner';
import { registerAdBillboard } from './ad-billboard';
import { registerAddress } from './address';
import { registerAnnouncement } from './announcement';
import { registerAppVersion } from './app-version';
import { registerContentReport } from './content-report';
import { registerCos } from './cos';
import { registerDroneOrder } from './drone-order';
import { registerFeedback } from './feedback';
import { registerIm } from './im';
import { registerLiveness } from './liveness';
import { registerLocation } from './location';
import { registerLogin } from './login';
import { registerMap } from './map';
import { registerPay } from './pay';
import { registerPilotAudit } from './pilot-audit';
import { registerPilotHomepage } from './pilot-homepage';
import { registerPilotQuote } from './pilot-quote';
import { registerProfile } from './profile';
import { registerPublish } from './publish';

/** All endpoint families, the pictures, and what can be tried. */
export function openBackend(world: World, urls: Origins<string>, tryCalls: TryCalls): Answer {
  // The router looks tokens up in this world's sessions, so logins have to be kept in the same
  // world as the families' data.
  const router = new ApiRouter(world);
  // Banners and announcements draw their ids while registering, so a second round on the same
  // world would number them anew.
  registerAdBanner(router, world, urls);
  registerAdBillboard(router, world);
  registerAddress(router, world);
  registerAnnouncement(router, world);
  registerAppVersion(router, urls, tryCalls);
  registerContentReport(router, world);
  registerCos(router, world, urls);
  registerDroneOrder(router, world, urls, tryCalls);
  registerFeedback(router);
  registerIm(router, world, tryCalls);
  registerLiveness(router, world, urls);
  registerLocation(router, world);
  registerLogin(router, world, tryCalls);
  registerMap(router);
  registerPay(router, world);
  registerPilotAudit(router, world, tryCalls);
  registerPilotHomepage(router, world);
  registerPilotQuote(router, world);
  registerProfile(router, world);
  registerPublish(router, world);
  return (request, response) => {
    // Pictures and try calls bypass the router, so its role, token and POST checks don't apply to
    // them. A request without a url falls through to the router, which reads it as / and answers
    // 404.
    if (request.url?.startsWith(IMAGES_PATH)) return answerImage(world, request, response);
    if (request.url?.startsWith(TRY_PATH)) return tryCalls.answer(request, response);
    return router.answer(request, response);
  };
}
