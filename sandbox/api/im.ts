import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { type ApiRouter, Refusal } from '../api-router';
import { type Account, accountByPhone, type World } from '../world';

const SDK_APP_ID = 20250312;
const VALID_SECONDS = 7 * 24 * 3600;
const SECRET = randomBytes(32);

/** What the app needs to log in to the chat relay as this person. */
export function makeImCredentials(account: Account) {
  const userId = String(account.id);
  const validUntil = Math.floor(Date.now() / 1000) + VALID_SECONDS;
  return {
    userSig: `${validUntil}.${sign(userId, validUntil)}`,
    userId,
    sdkAppId: SDK_APP_ID,
    expireTime: VALID_SECONDS,
  };
}

export function areImCredentialsValid(sdkAppId: unknown, userId: string, userSig: string): boolean {
  const [validUntil, signature = ''] = userSig.split('.');
  const expected = Buffer.from(sign(userId, Number(validUntil)));
  const given = Buffer.from(signature);
  return (
    sdkAppId === SDK_APP_ID &&
    Number(validUntil) > Date.now() / 1000 &&
    given.length === expected.length &&
    timingSafeEqual(given, expected)
  );
}

export function registerIm(router: ApiRouter, world: World) {
  router.post('/api/v1/user/im/getUserSig', ({ account }) => makeImCredentials(account));

  // For whoever tries the app: a chat message arrives, from customer service unless `from` names a phone.
  // curl 127.0.0.1:8101/try/im/message -d '{"to":"13800000001","text":"你好"}'
  router.openPost('/try/im/message', ({ body }) => {
    const from = body.from === undefined ? 'service' : imUserId(world, body.from);
    const text = String(body.text ?? '您好，有什么可以帮您？');
    world.conversations.send(from, imUserId(world, body.to), text);
  });
}

function imUserId(world: World, phone: unknown): string {
  const account = accountByPhone(world, phone);
  if (!account) throw new Refusal('没有这个手机号的用户');
  return String(account.id);
}

function sign(userId: string, validUntil: number) {
  return createHmac('sha256', SECRET)
    .update(`${SDK_APP_ID}/${userId}/${validUntil}`)
    .digest('base64url');
}
