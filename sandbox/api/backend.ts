import type { Answer } from '../http/answer';
import { ApiRouter } from '../http/api-router';
import { IMAGES_PATH, type Origins } from '../http/origins';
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
import { registerPilotHomepage } from './pilot-homepage';
import { registerProfile } from './profile';
import { registerPublish } from './publish';

/** All endpoint families, and the pictures. */
export function openBackend(world: World, urls: Origins<string>): Answer {
  const router = new ApiRouter(world);
  registerAdBanner(router, world, urls);
  registerAdBillboard(router, world);
  registerAddress(router, world);
  registerAnnouncement(router, world);
  registerAppVersion(router, urls);
  registerContentReport(router, world);
  registerCos(router, world, urls);
  registerDroneOrder(router, world, urls);
  registerFeedback(router);
  registerIm(router, world);
  registerLiveness(router, world, urls);
  registerLocation(router, world);
  registerLogin(router, world);
  registerMap(router);
  registerPay(router, world);
  registerPilotHomepage(router, world);
  registerProfile(router, world);
  registerPublish(router, world);
  return (request, response) =>
    request.url?.startsWith(IMAGES_PATH)
      ? answerImage(world, request, response)
      : router.answer(request, response);
}
