/** @jest-environment-options {"customExportConditions": ["node"]} */
import { pilotHttp, request, userHttp } from '@/core/http';
import { getRoleStorage, setCurrentRole } from '@/core/storage';
import { livenessAuthCall, livenessRecheck } from '@/services/api/liveness';
import { fetchNearbyPilots, reportLocation } from '@/services/api/location';
import {
  fetchPilotEvaluationList,
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  updatePilotHomepage,
} from '@/services/api/pilot-homepage';
import { type Sandbox, startSandbox } from './server';
import { type Account, WORLD_CENTER } from './world';

// Every call goes through the app's own client, as its screens send it.
let sandbox: Sandbox;

// Each test gets its own sandbox, because the tests change pilots and users in its world. Its
// ports are free ones, so both clients need the new address before the first call. Logging in
// comes last, as it needs the running world.
beforeEach(async () => {
  const appOrigin = window.location.origin;
  sandbox = await startSandbox({ ports: 'free', appFolder: 'sandbox/site', appOrigin });
  for (const client of [userHttp, pilotHttp]) client.defaults.baseURL = sandbox.urls.api;
  logIn(sandbox.world.ready.user, 'user');
});

afterEach(() => sandbox.close());

/**
 * Starts the session directly in the sandbox's world, without a login call, and stores it where
 * the app's client looks for it. The role has to be switched too, since each role has its own
 * storage.
 */
function logIn(account: Account, role: 'user' | 'pilot') {
  getRoleStorage(role).setSession(sandbox.world.sessions.start(account, role));
  setCurrentRole(role);
}

/**
 * Serves both as a query and as a position report.
 */
const here = { ...WORLD_CENTER, userType: 'pilot' } as const;

/**
 * Accepts a bare list as well as a page with `list`, and keeps the order of the answer. The ids
 * are compared as text, hence the `String(...)` around the world's ids in the tests.
 */
async function nearbyIds(query: Parameters<typeof fetchNearbyPilots>[0] = here) {
  const answer = await fetchNearbyPilots(query);
  return (Array.isArray(answer) ? answer : answer.list).map(({ userId }) => userId);
}

// The ready pilot must not be first at the beginning, or the report would prove nothing. The
// user's report is refused although it says `userType: 'pilot'`, so that field alone does not make
// a pilot.
test('nearby pilots come nearest first, and a report moves the pilot', async () => {
  const { user, pilot } = sandbox.world.ready;
  const before = await nearbyIds();
  expect(before.length).toBeGreaterThan(1);
  expect(before[0]).not.toBe(String(pilot.id));
  expect(await nearbyIds({ ...here, count: 1 })).toEqual(before.slice(0, 1));
  expect(await nearbyIds({ ...here, lon: 87.6, lat: 43.8 })).toEqual([]);
  await expect(reportLocation(here)).rejects.toThrow('只有飞手可以上报位置');

  logIn(pilot, 'pilot');
  await reportLocation(here);
  expect((await nearbyIds())[0]).toBe(String(pilot.id));
  logIn(user, 'user');
  const { location } = await fetchPilotPublicHomepage({ userId: String(pilot.id) });
  expect(location).toEqual(WORLD_CENTER);
});

// Loads every picture that a homepage names, so a profile with a number that has no drawing fails
// here. The last checks need a ready pilot with 11 to 20 reviews: a full page of 10 and the rest
// on the second.
test('every approved pilot has a homepage with pictures, and reviews come in pages', async () => {
  for (const userId of await nearbyIds()) {
    const homepage = await fetchPilotPublicHomepage({ userId });
    const { droneUrl, licenseUrl, quoteAgri, quoteTransport, quoteHighAlt } = homepage;
    for (const { quoteRule } of [...quoteAgri, ...quoteTransport, ...quoteHighAlt]) {
      expect(quoteRule[0]).toMatchObject({ unit: expect.any(String), min: expect.any(Number) });
    }
    for (const key of [homepage.avatarUrl, ...droneUrl, ...licenseUrl]) {
      expect(await request(`/images/${key}`)).toContain('<svg');
    }
  }

  const pilotId = String(sandbox.world.ready.pilot.id);
  const first = await fetchPilotEvaluationList({ pilotId });
  const second = await fetchPilotEvaluationList({ pilotId, pageNum: 2 });
  expect(first.list).toHaveLength(10);
  expect(second.list.length).toBeGreaterThan(0);
  expect(second.list).toHaveLength(first.total - 10);
});

// Two different refusals: an id without an account, and an account that is not an approved pilot.
test('a homepage is kept as it was saved; who is no pilot has none', async () => {
  const { user, pilot } = sandbox.world.ready;
  await expect(fetchPilotPublicHomepage({ userId: '1' })).rejects.toThrow('用户不存在');
  await expect(fetchPilotPublicHomepage({ userId: String(user.id) })).rejects.toThrow(
    '尚未通过审核',
  );

  // The update does not mention the certificates, so finding them unchanged shows that fields left
  // out are kept. An empty list of drone photos is refused.
  logIn(pilot, 'pilot');
  const { licenseUrl } = await fetchPilotHomepage();
  const update = { introduce: '飞防七年', droneUrl: ['uploads/a.png'], serviceType: ['航拍测绘'] };
  await updatePilotHomepage(update);
  expect(await fetchPilotHomepage()).toMatchObject({ ...update, licenseUrl });
  await expect(updatePilotHomepage({ ...update, droneUrl: [] })).rejects.toThrow('无人机照片');
});

// Changes the user in the sandbox's memory, which works because the server runs in the test's own
// process. The name contains angle brackets to show that the page escapes it.
test('a liveness page leads back to the app with a token that verifies the person once', async () => {
  const { user } = sandbox.world.ready;
  Object.assign(user, { realPerson: 0, cardName: '', cardNo: '' });
  const params = {
    callbackUrl: 'derezir://deeplink?page=/profile/real-name-auth',
    cardName: '许<禾>',
    cardNo: '34082619780412331x',
  };
  // A web address, a script and a bare scheme name: none of them leads back into the app.
  for (const callbackUrl of ['https://example.com/', 'javascript:alert(1)', 'derezir']) {
    await expect(livenessAuthCall({ ...params, callbackUrl })).rejects.toThrow('回调地址');
  }

  // Each call opens a new page and reads the tokens from its links, first the one that passes,
  // then the one that fails. The pattern expects `&#38;` because the link is escaped inside the
  // HTML.
  const tokens = async () => {
    const html = await request<string>(await livenessAuthCall(params));
    expect(html).not.toContain('<禾>');
    return [...html.matchAll(/real-name-auth&#38;authToken=([\w-]+)"/g)].map(([, token]) => token);
  };
  // A failed check answers with status 2 and leaves the user unverified.
  const [, failed] = await tokens();
  expect(await livenessRecheck({ authToken: failed })).toMatchObject({ status: 2 });
  expect(user.realPerson).toBe(0);

  // The pilot cannot use the user's token, and this refusal does not use it up: the user succeeds
  // with the same one right after. The second try by the user fails. The card number is sent with
  // a small x at its end and kept with a capital one.
  const [passed] = await tokens();
  logIn(sandbox.world.ready.pilot, 'pilot');
  await expect(livenessRecheck({ authToken: passed })).rejects.toThrow('认证凭证已失效');
  logIn(user, 'user');
  const verified = { cardName: '许<禾>', cardNo: '34082619780412331X' };
  expect(await livenessRecheck({ authToken: passed })).toEqual({
    status: 1,
    cardName: verified.cardName,
    cardId: verified.cardNo,
  });
  expect(user).toMatchObject({ realPerson: 1, ...verified });
  await expect(livenessRecheck({ authToken: passed })).rejects.toThrow('认证凭证已失效');
});
