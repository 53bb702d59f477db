/*
 * Starts a face check and later takes in its result. The first call validates its input, stores it
 * in world.livenessChecks and answers with the address of a page; the second redeems the token
 * from that page. Name and number are taken from the stored check, not from the second call.
 */
import { APP_SCHEME } from '@/core/settings';
import { type ApiRouter, Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { Origins } from '../http/origins';
import type { World } from '../world/world';

const PASSED = 1;
const FAILED = 2;

export function registerLiveness(router: ApiRouter, world: World, urls: Origins<string>) {
  router.post('/api/v1/user/profile/livenessAuthCall', ({ account, body }) => {
    const callbackUrl = readText(body.callbackUrl);
    const cardName = readText(body.cardName);
    const cardNo = readText(body.cardNo).toUpperCase();
    if (!leadsToApp(callbackUrl, urls.app)) throw new Refusal('回调地址不受信任');
    if (!cardName) throw new Refusal('请输入真实姓名');
    // A small x at the end passes, since the number was put into capitals above.
    if (!/^\d{17}[\dX]$/.test(cardNo)) throw new Refusal('身份证号格式不正确');
    const id = world.livenessChecks.begin({ account, callbackUrl, cardName, cardNo });
    return { authUrl: `${urls.site}/liveness/${id}` };
  });

  router.post('/api/v1/user/profile/livenessRecheck', ({ account, body }) => {
    const check = world.livenessChecks.redeem(readText(body.authToken), account);
    if (!check) throw new Refusal('认证凭证已失效，请重新进行人脸识别');
    const { cardName, cardNo, hasPassed } = check;
    // A failed check leaves the account untouched but is still answered.
    if (hasPassed) Object.assign(account, { realPerson: 1, cardName, cardNo });
    return { status: hasPassed ? PASSED : FAILED, cardName, cardId: cardNo };
  });
}

/** The page gives its token to whoever it leads back to. */
function leadsToApp(address: string, appOrigin: string): boolean {
  // The URL constructor throws on text that isn't an absolute URL, which counts as leading
  // elsewhere.
  try {
    const { protocol, origin } = new URL(address);
    // An address with an app's own scheme has the origin "null", so it is recognised by its
    // protocol.
    return protocol === `${APP_SCHEME}:` || origin === appOrigin;
  } catch {
    return false;
  }
}
