import { createHash } from 'node:crypto';
import { type ApiRouter, HttpRefusal, Refusal } from '../api-router';
import { dateTimeText } from '../date-time-text';
import { type Account, accountByPhone, newAccount, type Role, type World } from '../world';
import { makeImCredentials } from './im';

export interface LoginOptions {
  /** The app signs a number with it before a message goes there. */
  smsLogSalt: string;
  /** Stands in for the text message. */
  deliverSms(phone: string, code: string): void;
}

export function registerLogin(router: ApiRouter, world: World, options: LoginOptions) {
  router.openPost('/api/v1/user/login/smsSend', ({ body }) => {
    const phone = readPhone(body.mobile);
    const logId = createHash('md5').update(`${phone}${options.smsLogSalt}`).digest('hex');
    if (body.logId !== logId) throw new Refusal('请求校验未通过，请升级 App 后重试');
    const seconds = world.smsCodes.secondsToWait(phone);
    if (seconds > 0) throw new Refusal(`验证码已发送，请 ${seconds} 秒后再试`);
    options.deliverSms(phone, world.smsCodes.send(phone));
  });

  router.openPost('/api/v1/user/login/sms', ({ body }) => {
    const phone = readPhone(body.mobile);
    const role = readRole(body.role);
    const outcome = world.smsCodes.redeem(phone, String(body.code ?? ''));
    if (outcome === 'none') throw new Refusal('验证码已失效，请重新获取');
    if (outcome === 'wrong') throw new Refusal('验证码错误，请重新输入');

    const account = findOrRegister(world, phone);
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
    const tokens = world.sessions.renew(String(body.refreshToken ?? ''), role);
    if (!tokens) throw new HttpRefusal(401, '登录已过期，请重新登录');
    return { ...tokens, role };
  });

  // Open, so that a person whose access token has just run out is logged out too.
  for (const path of ['/api/v1/user/logout', '/auth/logout']) {
    router.openPost(path, ({ token }) => world.sessions.end(token));
  }

  // For whoever tries the app: ends a session as if it had expired. The app's next call notices.
  // curl 127.0.0.1:8101/try/login/expire -d '{"phone":"13800000001","role":"user"}'
  router.openPost('/try/login/expire', ({ body }) => {
    const account = accountByPhone(world, body.phone);
    if (!account) throw new Refusal('没有这个手机号的用户');
    world.sessions.endAll(account, readRole(body.role));
  });

  router.post('/api/v1/user/account/cancel', ({ account }) => {
    world.sessions.endAll(account);
    world.accounts.splice(world.accounts.indexOf(account), 1);
  });
}

export function readPhone(value: unknown): string {
  const phone = String(value ?? '');
  if (!/^1[3-9]\d{9}$/.test(phone)) throw new Refusal('手机号格式有误');
  return phone;
}

function readRole(value: unknown): Role {
  if (value !== 'user' && value !== 'pilot') throw new Refusal('身份有误');
  return value;
}

function findOrRegister(world: World, phone: string): Account {
  const known = accountByPhone(world, phone);
  if (known) return known;
  const account = newAccount(world.nextId(), phone, dateTimeText(new Date()));
  world.accounts.push(account);
  return account;
}

/** The person as every answer describes them. */
export function userRecord(account: Account) {
  const { id, phone, ...rest } = account;
  return {
    id,
    userId: id,
    loginPhone: phone,
    ...rest,
    isBanned: 0,
    banDesc: '',
    kaId: '',
    kaCompanyName: '',
    kaCityName: '',
    kaCityGb: '',
    updatedAt: account.lastLoginAt,
  };
}
