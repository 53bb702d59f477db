/** @jest-environment node */
import { settings } from '@/core/settings';
import { RNTUmengAnalytics } from '@/platform/analytics-sdk';
import { UmengPush } from '@/platform/push-sdk';
import type { Sandbox } from '../server';
import { startServices } from '../test/start-services';

/**
 * Outlives each sandbox, as a phone's storage outlives an outage; the test of the returning device
 * depends on that.
 */
const mockStored = new Map<string, string>();
jest.mock('@/platform/store', () => ({
  openStore: () => ({
    getString: (key: string) => mockStored.get(key),
    set: (key: string, text: string) => mockStored.set(key, text),
  }),
}));

let sandbox: Sandbox;

/**
 * Starts new services and points the settings at them, since their addresses may differ from the
 * last ones.
 */
async function openSandbox() {
  sandbox = await startServices();
  settings.pushServiceUrl = `${sandbox.urls.vendors}/push`;
  settings.analyticsServiceUrl = `${sandbox.urls.vendors}/analytics`;
}

/** Ends when the app's push layer has noticed it and waits for its next try. */
async function closeSandbox() {
  await sandbox.close();
  // The clock is faked, so a timer in the count is the sign that a next try is planned.
  // setImmediate stays real and gives the closed connection time to be noticed.
  while (jest.getTimerCount() === 0) await new Promise(setImmediate);
}

/**
 * Call it before the step that sets off the event, and await it after; a listener added later
 * could miss it.
 */
const nextEvent = (name: 'register' | 'remoteNotification') =>
  new Promise((resolve) => UmengPush.addListener(name, resolve));

beforeAll(async () => {
  // The push layer looks for its service for ever; on this clock only when a test lets it.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  // Comes after the fake clock, so that the timers set from here on land on it.
  await openSandbox();
  const registered = nextEvent('register');
  await UmengPush.init({ appKey: settings.umengAndroidAppKey, channel: 'official' });
  await UmengPush.start();
  await registered;
});

afterAll(closeSandbox);

async function tryOut(call: string, body: object = {}) {
  const options = { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(`${sandbox.urls.api}/try/${call}`, options);
  return (await response.json()).data;
}

const notify = (body: object) => tryOut('push/notify', body);

test('a notification reaches the device that holds its alias, and no longer after the removal', async () => {
  const notified = nextEvent('remoteNotification');
  await UmengPush.setAlias('13800000001', 'hyyt_phone');
  // Nobody holds this alias, which shows that the count below comes from the match.
  expect(await notify({ alias: '13800000002' })).toEqual({ devices: 0 });
  expect(await notify({ alias: '13800000001', custom: { path: '/user' } })).toEqual({ devices: 1 });
  expect(await notified).toEqual({ clicked: true, presented: true, custom: { path: '/user' } });

  await UmengPush.removeAlias('13800000001', 'hyyt_phone');
  expect(await notify({ alias: '13800000001' })).toEqual({ devices: 0 });
});

test('a device comes back under its token after the service was away', async () => {
  const deviceToken = mockStored.get('device_token');
  expect(deviceToken).toBeTruthy();
  // Listening starts before the outage, so the next registration is the one after it.
  const registered = nextEvent('register');
  await closeSandbox();
  await openSandbox();
  // Moves the fake clock past the wait, so the next try happens at once. The stored token must
  // come back, not a new one.
  jest.advanceTimersByTime(5_000);
  expect(await registered).toEqual({ deviceToken });
});

test('reports arrive together and in order', async () => {
  await RNTUmengAnalytics.init();
  RNTUmengAnalytics.enterPage('/user');
  RNTUmengAnalytics.sendEventData('search', { keyword: '吊运' });
  let reports: unknown[] = [];
  // Neither report is awaited when it is sent, so this asks until both are there.
  while (reports.length < 2) reports = await tryOut('analytics/reports');
  expect(reports).toMatchObject([
    { kind: 'enterPage', page: '/user' },
    { kind: 'event', eventId: 'search', data: { keyword: '吊运' } },
  ]);
});

test('a wrong app key fails the start', async () => {
  const appKey = jest.replaceProperty(settings, 'umengAndroidAppKey', 'wrong');
  await expect(RNTUmengAnalytics.init()).rejects.toThrow('403');
  // Puts the right key back for whatever runs after this test.
  appKey.restore();
});

test("a device's line begins before its first event, for browsers that wait for that", async () => {
  const address = `${settings.pushServiceUrl}/events/${mockStored.get('device_token')}`;
  const reader = (await fetch(address)).body?.getReader();
  // No notification has been sent on this line, so the bytes can only be the blank that
  // keepLineOpen writes.
  const first = await reader?.read();
  expect(first?.value?.length).toBeGreaterThan(0);
  // Ends this line, because a device's newest line is the one that gets its notifications.
  await reader?.cancel();
});
