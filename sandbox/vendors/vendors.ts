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

/** Everything but the chat relay, which talks over sockets. */
export function openVendors(world: World, tryCalls: TryCalls): Answer {
  const services: [path: string, answer: Answer][] = [
    [IM_IMAGES_PATH, answerImImage],
    [IM_FILES_PATH, (request, response) => takeImFile(world, request, response)],
    ['/push/', openPush(world, tryCalls)],
    ['/analytics/', openAnalytics(world, tryCalls)],
    ['/pay/', openPay(world)],
    [BUCKET_PATH, (request, response) => answerStorage(world, request, response)],
  ];
  return (request, response) => {
    const [, answer = answerVendorSite] =
      services.find(([path]) => request.url?.startsWith(path)) ?? [];
    return answer(request, response);
  };
}
