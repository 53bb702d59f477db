/*
 * Makes and checks the signed logins of the chat relay. A signature is the expiry in seconds, a
 * dot and an HMAC over app id, user id and expiry, so changing one of them breaks it.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Account } from '../world/people';

const SDK_APP_ID = 20250312;
const VALID_SECONDS = 7 * 24 * 3600;
/**
 * New in each process: logins made before a restart no longer pass.
 */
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
  // The lengths are compared first because timingSafeEqual throws when they differ. An expiry that
  // isn't a number fails the comparison with the clock.
  return (
    sdkAppId === SDK_APP_ID &&
    Number(validUntil) > Date.now() / 1000 &&
    given.length === expected.length &&
    timingSafeEqual(given, expected)
  );
}

function sign(userId: string, validUntil: number) {
  return createHmac('sha256', SECRET)
    .update(`${SDK_APP_ID}/${userId}/${validUntil}`)
    .digest('base64url');
}
