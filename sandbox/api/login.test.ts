/** @jest-environment node */
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { get } from 'node:http';
import { WebSocket } from 'ws';
import type { Sandbox } from '../server';
import { startServices } from '../test/start-services';
import { accountByPhone } from '../world/people';

/**
 * Belongs to nobody at the start, so the first login with it registers an account.
 */
const PHONE = '13900000001';
const MINUTE = 60_000;

let sandbox: Sandbox;
let now: jest.SpyInstance<number>;

beforeEach(async () => {
  sandbox = await startServices();
  // The spy passes calls on to the real clock until letPass gives it a fixed time.
  now = jest.spyOn(Date, 'now');
});

afterEach(async () => {
  // A faked time would otherwise reach into the next test.
  now.mockRestore();
  await sandbox.close();
});

/**
 * Moves the clock ahead and stops it there. Jumps add up, because Date.now may already be faked:
 * one minute and then five end six minutes on. The sum is taken outside the fake, which would
 * otherwise call itself without end.
 */
const letPass = (ms: number) => {
  const later = Date.now() + ms;
  now.mockImplementation(() => later);
};

async function post(path: string, body: object, headers: Record<string, string> = {}) {
  const response = await fetch(`${sandbox.urls.api}${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
  const text = await response.text();
  // Fields of a JSON answer land beside the status, so tests read code and data directly. The raw
  // text is kept because parsing rounds long numbers.
  return { status: response.status, text, ...(text.startsWith('{') ? JSON.parse(text) : {}) };
}

function askForCode(mobile = PHONE, headers = {}) {
  // The server recomputes this digest from the number; a logId that doesn't fit is refused, as the
  // test of codes shows.
  const logId = createHash('md5').update(`${mobile}local-sms-salt-1`).digest('hex');
  return post('/api/v1/user/login/smsSend', { mobile, logId }, headers);
}

const enter = (code: string | undefined, role = 'user', mobile = PHONE) =>
  post('/api/v1/user/login/sms', { mobile, code, role, platform: 'android' });

/**
 * A whole login: the code has to be asked for before lastSmsCode can give it.
 */
async function logIn(role = 'user') {
  await askForCode();
  return (await enter(sandbox.lastSmsCode(PHONE), role)).data;
}

const refresh = (refreshToken: string, role: string) =>
  post('/api/v1/user/login/refresh', { refreshToken, role });

const as = (role: string, token: string) => ({
  'X-App-Role': role,
  Authorization: `Bearer ${token}`,
});

/** The status of a call that needs a session. */
const knock = async (role: string, token: string) =>
  (await post('/api/v1/user/im/getUserSig', {}, as(role, token))).status;

/**
 * A code that is sure to be wrong, even if the real one happens to be 000000.
 */
const differentFrom = (code = '') => (code === '000000' ? '000001' : '000000');

test('a new number is registered by its code, and its long id arrives with every digit', async () => {
  expect(await askForCode()).toMatchObject({ status: 200, code: 0 });
  const answer = await enter(sandbox.lastSmsCode(PHONE));

  expect(answer.data).toMatchObject({
    accessExpiresIn: 600,
    role: 'user',
    userInfo: { loginPhone: PHONE, realPerson: 0 },
    imInfo: { userSig: expect.any(String), sdkAppId: expect.any(Number) },
  });
  const account = accountByPhone(sandbox.world.accounts, PHONE);
  // Looks at the raw text, since an id above 9007199254740991 would lose digits in JSON.parse. The
  // comma or brace after it shows that the number ends there and isn't quoted.
  expect(answer.text).toMatch(new RegExp(`"userId":${account?.id}[,}]`));
  expect(String(account?.id)).toMatch(/^\d{16,19}$/);
});

test('a code serves once, for five minutes and five tries, and is sent once a minute', async () => {
  expect(await post('/api/v1/user/login/smsSend', { mobile: PHONE, logId: 'x' })).toMatchObject({
    code: 400,
  });
  expect(sandbox.lastSmsCode(PHONE)).toBeUndefined();

  await askForCode();
  const code = sandbox.lastSmsCode(PHONE);
  // Too early for another code, yet the first stays valid: it is accepted below, even after one
  // wrong try.
  expect(await askForCode()).toMatchObject({ status: 200, code: 400 });
  // 401 and 40101 would end the app's session.
  expect(await enter(differentFrom(code))).toMatchObject({
    status: 200,
    code: 400,
    message: '验证码错误，请重新输入',
  });
  expect(await enter(code)).toMatchObject({ code: 0 });
  expect(await enter(code)).toMatchObject({ code: 400 });

  await askForCode();
  const guessed = sandbox.lastSmsCode(PHONE);
  for (let attempt = 0; attempt < 5; attempt++) await enter(differentFrom(guessed));
  // After five wrong tries the right code is refused as well.
  expect(await enter(guessed)).toMatchObject({ code: 400 });

  letPass(MINUTE);
  expect(await askForCode()).toMatchObject({ code: 0 });
  const late = sandbox.lastSmsCode(PHONE);
  // Exactly five minutes after sending already counts as too late.
  letPass(5 * MINUTE);
  expect(await enter(late)).toMatchObject({ code: 400 });
});

test('an access token runs out; a refresh token serves until the next one is used', async () => {
  const { token, refreshToken } = await logIn();
  expect(await knock('user', token)).toBe(200);
  // A token belongs to one role; under the other it is as good as none.
  expect(await knock('pilot', token)).toBe(401);
  // The 600 seconds of accessExpiresIn.
  letPass(10 * MINUTE);
  expect(await knock('user', token)).toBe(401);

  const { data } = await refresh(refreshToken, 'user');
  expect(await knock('user', data.token)).toBe(200);
  // The old refresh token still works after a first use, so an app that missed the answer can ask
  // again. Using its successor on the next line is what ends it.
  expect(await refresh(refreshToken, 'user')).toMatchObject({ status: 200 });
  expect(await refresh(data.refreshToken, 'user')).toMatchObject({ status: 200 });
  expect(await refresh(refreshToken, 'user')).toMatchObject({ status: 401 });
});

test('a role switch gives the other role its own session and leaves the first one whole', async () => {
  const user = await logIn('user');
  // The user's refresh token opens a session for the other role without being used up, as the last
  // line shows.
  const { data: pilot } = await refresh(user.refreshToken, 'pilot');
  expect(pilot).toMatchObject({ role: 'pilot' });
  expect(await knock('pilot', pilot.token)).toBe(200);

  await post('/auth/logout', {}, as('pilot', pilot.token));
  expect(await knock('pilot', pilot.token)).toBe(401);
  expect(await refresh(pilot.refreshToken, 'pilot')).toMatchObject({ status: 401 });
  expect(await knock('user', user.token)).toBe(200);
  expect(await refresh(user.refreshToken, 'user')).toMatchObject({ status: 200 });
});

test('a cancelled account loses the sessions of both roles, and its number can register anew', async () => {
  const user = await logIn('user');
  const pilot = await logIn('pilot');
  expect(pilot.userInfo.userId).toBe(user.userInfo.userId);

  await post('/api/v1/user/account/cancel', {}, as('user', user.token));
  // The cancelling came from the user's session, yet the pilot's ends with it, because both belong
  // to one account.
  expect(await knock('user', user.token)).toBe(401);
  expect(await refresh(pilot.refreshToken, 'pilot')).toMatchObject({ status: 401 });
  // The same phone now leads to a new account with an id of its own.
  expect((await logIn()).userInfo.userId).not.toBe(user.userInfo.userId);
});

test('foreign web pages have no effect here', async () => {
  expect(await askForCode(PHONE, { Origin: 'http://evil.example' })).toMatchObject({ status: 403 });
  // The refusal comes before the call takes effect: no code was sent.
  expect(sandbox.lastSmsCode(PHONE)).toBeUndefined();
  expect(await askForCode(PHONE, { Origin: sandbox.urls.app })).toMatchObject({ status: 200 });

  // Here the Host header is foreign and no Origin is sent, so checking Origin alone would let this
  // through.
  const [rebound] = await once(
    get(sandbox.urls.api, { headers: { Host: 'evil.example' } }),
    'response',
  );
  // Drains the unread body; otherwise the connection could stay busy and hold up the closing of
  // the sandbox.
  rebound.resume();
  expect(rebound.statusCode).toBe(403);

  // Replaces the first match alone, which turns http into ws and https into wss.
  const chat = `${sandbox.urls.vendors.replace('http', 'ws')}/im`;
  await once(new WebSocket(chat, { origin: sandbox.urls.app }), 'open');
  // once rejects when an error event comes before the awaited one, so a refused handshake shows up
  // as a rejection.
  await expect(
    once(new WebSocket(chat, { origin: 'http://evil.example' }), 'open'),
  ).rejects.toThrow();
});
