/** @jest-environment node */
import { settings } from '@/core/settings';
import { RNTUmengAnalytics } from '@/platform/analytics-sdk';
import { UmengPush } from '@/platform/push-sdk';
import { type Sandbox, startSandbox } from './server';

/**
 * Stands in for the device's storage and outlives a restart of the sandbox, which is how the
 * device token survives. Jest lifts the mock above this line, so the map may be touched only
 * inside getString and set, which run later; the mock prefix is what lets the factory refer to it.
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
 * Free ports can differ at each start, so both addresses have to be set anew.
 */
async function openSandbox() {
  sandbox = await startSandbox({ ports: 'free', appFolder: 'sandbox/site' });
  settings.pushServiceUrl = `${sandbox.urls.vendors}/push`;
  settings.analyticsServiceUrl = `${sandbox.urls.vendors}/analytics`;
}

beforeAll(openSandbox);

/** Ends with the app's push layer waiting on a stopped clock, or it would look for the service for ever. */
async function closeSandbox() {
  // The clock stops before the service closes, so that the push layer's next try is put on the
  // fake clock. The three exceptions keep running because closing and the loop below need them.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await sandbox.close();
  // Goes on once a fake timer exists, which means that the next try is waiting.
  while (jest.getTimerCount() === 0) await new Promise(setImmediate);
}

afterAll(closeSandbox);

/**
 * Call it before the step that causes the event, or the event may pass unheard.
 */
const nextEvent = (name: 'register' | 'registerFailure' | 'remoteNotification') =>
  new Promise((resolve) => UmengPush.addListener(name, resolve));

async function notify(body: object) {
  const options = { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(`${settings.pushServiceUrl}/notify`, options);
  return (await response.json()).data;
}

test('a notification reaches the device that holds its alias, and no longer after the removal', async () => {
  const registered = nextEvent('register');
  await UmengPush.init({ appKey: settings.umengAndroidAppKey, channel: 'official' });
  await UmengPush.start();
  expect(await registered).toEqual({ deviceToken: mockStored.get('device_token') });

  const notified = nextEvent('remoteNotification');
  await UmengPush.setAlias('13800000001', 'hyyt_phone');
  expect(await notify({ alias: '13800000002' })).toEqual({ devices: 0 });
  expect(await notify({ alias: '13800000001', custom: { path: '/user' } })).toEqual({ devices: 1 });
  expect(await notified).toEqual({ clicked: true, presented: true, custom: { path: '/user' } });

  await UmengPush.removeAlias('13800000001', 'hyyt_phone');
  expect(await notify({ alias: '13800000001' })).toEqual({ devices: 0 });
});

// Relies on the test before it, which started push and stored the token. Moving the stopped clock
// on by five seconds sets off the waiting try; real timers must come back afterwards, as the next
// test waits on one.
test('a device comes back under its token after the service was away', async () => {
  const deviceToken = mockStored.get('device_token');
  const registered = nextEvent('register');
  await closeSandbox();
  await openSandbox();
  jest.advanceTimersByTime(5_000);
  jest.useRealTimers();
  expect(await registered).toEqual({ deviceToken });
});

test('reports arrive together and in order, and a wrong app key fails the start', async () => {
  await RNTUmengAnalytics.init();
  RNTUmengAnalytics.enterPage('/user');
  RNTUmengAnalytics.sendEventData('search', { keyword: '吊运' });
  // The calls above return before their reports have arrived.
  await new Promise((resolve) => setTimeout(resolve, 100));
  const reports = await (await fetch(`${settings.analyticsServiceUrl}/reports`)).json();
  expect(reports).toMatchObject([
    { kind: 'enterPage', page: '/user' },
    { kind: 'event', eventId: 'search', data: { keyword: '吊运' } },
  ]);

  // Stays wrong from here on, so this has to remain the last use of the key.
  settings.umengAndroidAppKey = 'wrong';
  await expect(RNTUmengAnalytics.init()).rejects.toThrow('403');
});
