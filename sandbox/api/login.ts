/*
 * Registers phone login, token refresh, logout and account cancellation. A login takes two calls:
 * smsSend checks the signature of the number and sends a code, then sms redeems that code, finds
 * or creates the account and starts a session. Codes, sessions and accounts all live in the shared
 * world. The role comes from the request body and goes to the session, so it is not a lasting
 * property of the account.
 */
import { createHash } from 'node:crypto';
import { type ApiRouter, HttpRefusal, Refusal } from '../http/api-router';
import { findByPhone, readPhone, readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { localSettings } from '../local-settings';
import { makeImCredentials } from '../vendors/im-credentials';
import { dateTimeText } from '../world/date-time-text';
import { type Account, accountByPhone, newAccount, type Role } from '../world/people';
import type { World } from '../world/world';

export function registerLogin(router: ApiRouter, world: World, tryCalls: TryCalls) {
  router.openPost('/api/v1/user/login/smsSend', ({ body }) => {
    const phone = readPhone(body.mobile);
    // The app signs a number before a message goes there.
    const signed = `${phone}${localSettings.EXPO_PUBLIC_SMS_LOG_SALT}`;
    // The signature is the lowercase hex MD5 of the number followed directly by the salt. It is
    // compared before the code store is touched, so a wrongly signed request sends nothing.
    if (body.logId !== createHash('md5').update(signed).digest('hex'))
      throw new Refusal('请求校验未通过，请升级 App 后重试');
    const seconds = world.smsCodes.secondsToWait(phone);
    if (seconds > 0) throw new Refusal(`验证码已发送，请 ${seconds} 秒后再试`);
    world.smsCodes.send(phone);
  });

  router.openPost('/api/v1/user/login/sms', ({ body }) => {
    const phone = readPhone(body.mobile);
    // Read before the code is redeemed, so that a request with an unknown role is refused without
    // trying the code.
    const role = readRole(body.role);
    const outcome = world.smsCodes.redeem(phone, readText(body.code));
    if (outcome === 'none') throw new Refusal('验证码已失效，请重新获取');
    if (outcome === 'wrong') throw new Refusal('验证码错误，请重新输入');

    // Reached only with a redeemed code, so a number seen for the first time becomes an account
    // here: login is also registration.
    const account = findOrRegister(world, phone);
    // Must be set before userRecord runs, which copies it into updatedAt.
    account.lastLoginAt = dateTimeText(new Date());
    return {
      ...world.sessions.start(account, role),
      role,
      userInfo: userRecord(account),
      imInfo: makeImCredentials(account),
    };
  });

  router.openPost('/api/v1/user/login/refresh', ({ body }) => {
    const role = readRole(body.role);
    const tokens = world.sessions.renew(readText(body.refreshToken), role);
    // Carries the HTTP status 401, unlike the plain refusals of the other login routes.
    if (!tokens) throw new HttpRefusal(401, '登录已过期，请重新登录');
    return { ...tokens, role };
  });

  // Open, so that a person whose access token has just run out is logged out too.
  for (const path of ['/api/v1/user/logout', '/auth/logout']) {
    router.openPost(path, ({ token }) => world.sessions.end(token));
  }

  tryCalls.add(
    'login/expire',
    "A session ends as if it had expired: the app's next call, such as a pull of the home, leads to the login",
    { phone: '13800000001', role: 'user' },
    ({ body }) => world.sessions.endAll(findByPhone(world, body.phone), readRole(body.role)),
  );

  router.post('/api/v1/user/account/cancel', ({ account }) => {
    world.sessions.endAll(account);
    // Once the account has left this list, findOrRegister no longer finds it, and a later login
    // with the same number makes a new account with a new id.
    world.accounts.splice(world.accounts.indexOf(account), 1);
  });
}

function readRole(value: unknown): Role {
  if (value !== 'user' && value !== 'pilot') throw new Refusal('身份有误');
  return value;
}

/**
 * Nothing is awaited between the search and the push, so two logins with one new number cannot
 * both register it.
 */
function findOrRegister(world: World, phone: string): Account {
  const known = accountByPhone(world.accounts, phone);
  if (known) return known;
  const account = newAccount(world.nextId('people'), phone, dateTimeText(new Date()));
  world.accounts.push(account);
  return account;
}

/** The person as every answer describes them. */
export function userRecord(account: Account) {
  // The phone is taken out of the rest and goes out only as loginPhone. Every other field of the
  // account passes through, so a field added to Account also appears in the answer.
  const { id, phone, ...rest } = account;
  return {
    id,
    userId: id,
    loginPhone: phone,
    ...rest,
    isBanned: 0,
    banDesc: '',
    kaCityGb: '',
    updatedAt: account.lastLoginAt,
  };
}
