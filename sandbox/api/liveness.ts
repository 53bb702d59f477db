import { type ApiRouter, Refusal } from '../api-router';
import type { World } from '../world';

interface Addresses {
  siteUrl: string;
  appOrigin: string;
}

const APP_SCHEME = 'derezir:';
const PASSED = 1;
const FAILED = 2;

export function registerLiveness(
  router: ApiRouter,
  world: World,
  { siteUrl, appOrigin }: Addresses,
) {
  router.post('/api/v1/user/profile/livenessAuthCall', ({ account, body }) => {
    const callbackUrl = String(body.callbackUrl ?? '');
    const cardName = String(body.cardName ?? '').trim();
    const cardNo = String(body.cardNo ?? '').toUpperCase();
    if (!leadsToApp(callbackUrl, appOrigin)) throw new Refusal('回调地址不受信任');
    if (!cardName) throw new Refusal('请输入真实姓名');
    if (!/^\d{17}[\dX]$/.test(cardNo)) throw new Refusal('身份证号格式不正确');
    const id = world.livenessChecks.begin({ account, callbackUrl, cardName, cardNo });
    return { authUrl: `${siteUrl}/liveness/${id}` };
  });

  router.post('/api/v1/user/profile/livenessRecheck', ({ account, body }) => {
    const check = world.livenessChecks.redeem(String(body.authToken ?? ''), account);
    if (!check) throw new Refusal('认证凭证已失效，请重新进行人脸识别');
    const { cardName, cardNo, hasPassed } = check;
    if (hasPassed) Object.assign(account, { realPerson: 1, cardName, cardNo });
    return { status: hasPassed ? PASSED : FAILED, cardName, cardId: cardNo };
  });
}

/** The page gives its token to whoever it leads back to. */
function leadsToApp(address: string, appOrigin: string): boolean {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === APP_SCHEME || origin === appOrigin;
  } catch {
    return false;
  }
}
