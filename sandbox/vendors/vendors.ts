/*
 * Sends a request to the vendor service whose path its address begins with, and to the vendor site
 * when none fits. Push, analytics, pay and the video player are opened once, while the table is
 * built, and answer later requests from what they set up then. The others get the world or the
 * bare request each time.
 */
import type { Answer } from '../http/answer';
import type { TryCalls } from '../http/try-calls';
import { answerVendorSite } from '../site/web-site';
import type { World } from '../world/world';
import { openAnalytics } from './analytics';
import { IM_FILES_PATH, takeImFile } from './im-files';
import { answerImImage, IM_IMAGES_PATH } from './im-images';
import { openPay } from './pay';
import { openPush } from './push';
import { answerStorage, BUCKET_PATH } from './storage';
import { playVideo, takeVideo, tellVideoAddress, VOD_CLIPS_PATH, VOD_PLAY_PATH } from './vod-files';
import { answerVodOpenApi, VOD_FILES_PATH, VOD_OPEN_API_PATH } from './vod-open-api';

/** Everything but the chat relay, which talks over sockets. */
export function openVendors(world: World, tryCalls: TryCalls): Answer {
  // Searched from the top, and the first match wins. The closing slash matters: "/pay/choose" goes
  // to the payments, "/payments" to the site.
  const services: [path: string, answer: Answer][] = [
    [IM_IMAGES_PATH, answerImImage],
    [IM_FILES_PATH, (request, response) => takeImFile(world, request, response)],
    ['/push/', openPush(world, tryCalls)],
    ['/analytics/', openAnalytics(world, tryCalls)],
    ['/pay/', openPay(world)],
    [BUCKET_PATH, (request, response) => answerStorage(world, request, response)],
    [VOD_OPEN_API_PATH, (request, response) => answerVodOpenApi(world, request, response)],
    [VOD_FILES_PATH, (request, response) => takeVideo(world, request, response)],
    [VOD_PLAY_PATH, (request, response) => tellVideoAddress(world, request, response)],
    [VOD_CLIPS_PATH, playVideo(world)],
  ];
  return (request, response) => {
    // No match gives an empty pair, whose missing second part falls back to the site.
    const [, answer = answerVendorSite] =
      services.find(([path]) => request.url?.startsWith(path)) ?? [];
    return answer(request, response);
  };
}
