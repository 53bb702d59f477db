/*
 * Tests the push service as a whole, with the native kit, the dialogs and the opener replaced by
 * mocks. Each test starts a fresh run of the app, fires the kit's events through the captured
 * listeners, and checks which calls and warnings follow. Storage is cleared between tests but not
 * by startRun itself, so a test can start a second run that finds what the first one stored.
 */
import { resetPrivacyConsent, setPrivacyConsented } from '@/core/storage';
import type { PushEvents } from '@/platform/push-sdk';

const USER = { userId: ' 1001 ', phone: '13800000001' };
const OTHER = { userId: '2002', phone: '13900000002' };

const kit = { init: jest.fn(), start: jest.fn(), setAlias: jest.fn(), removeAlias: jest.fn() };
const needsPermission = jest.fn();
const requestPermission = jest.fn();
const explain = jest.fn();
const showAlert = jest.fn();
const openUrl = jest.fn();
const trackEventData = jest.fn();
const warn = jest.spyOn(console, 'warn');

let push: typeof import('@/services/push');
let listeners: Record<string, (event: object) => void>;

beforeEach(() => {
  localStorage.clear();
  startRun();
});

/** The app is opened: whatever it kept in memory is gone. */
function startRun() {
  jest.resetModules();
  // This drops the mocks' behaviour along with their recorded calls, so the defaults below have to
  // be set after it, in every run.
  jest.resetAllMocks();
  jest.useFakeTimers();
  warn.mockReturnValue();
  listeners = {};
  const addListener = (name: string, listener: (event: object) => void) => {
    // Binding twice in one run fails loudly here instead of quietly replacing the first listener.
    if (listeners[name]) throw new Error(`A second listener for ${name}`);
    listeners[name] = listener;
  };
  needsPermission.mockResolvedValue(false);
  explain.mockResolvedValue(true);
  // Unlike jest.mock, doMock isn't moved to the top of the file, so it can use the variables
  // above; it affects only modules that are required afterwards.
  jest.doMock('@/platform/push-sdk', () => ({ UmengPush: { ...kit, addListener } }));
  jest.doMock('@/platform/alert', () => ({ showAlert }));
  jest.doMock('@/platform/opener', () => ({ openUrl }));
  jest.doMock('@/platform/notification-permission', () => ({
    needsNotificationPermission: needsPermission,
    requestNotificationPermission: requestPermission,
  }));
  jest.doMock('@/services/explain-before-permission', () => ({ explainBeforePermission: explain }));
  jest.doMock('@/services/analytics', () => ({
    ...jest.requireActual('@/services/analytics'),
    trackEventData,
  }));
  setPrivacyConsented();
  // Required last, so that the service loads with the mocks and with its tokens, flags and queue
  // at their initial values.
  push = require('@/services/push');
}

async function happens<Name extends keyof PushEvents>(
  name: Name,
  event: Partial<PushEvents[Name]>,
) {
  listeners[name](event);
  // Moving the clock by nothing lets the waiting promises settle without bringing the 15 second
  // warning any closer.
  await jest.advanceTimersByTimeAsync(0);
}

const warnings = () => warn.mock.calls.map(([text]) => text);

describe('start', () => {
  test('waits for consent, runs once, and can be tried again after a failure', async () => {
    resetPrivacyConsent();
    await push.initUmengPush();
    expect(warnings()).toEqual(['[UmengPush] 初始化已阻止：用户尚未同意隐私政策']);

    setPrivacyConsented();
    kit.start.mockRejectedValueOnce(new Error('kit'));
    // The second call finds the first still starting and returns, so init runs once even though
    // start then fails.
    await Promise.all([push.initUmengPush(), push.initUmengPush()]);
    expect(kit.init).toHaveBeenCalledTimes(1);
    expect(warnings()).toContain('[UmengPush] 初始化失败:');

    await push.initUmengPush();
    // The call before this one succeeds and makes the second init; this one finds the kit
    // initialised and adds none.
    await push.initUmengPush();
    expect(kit.init).toHaveBeenCalledTimes(2);
  });

  // The columns are whether the person accepts the explanation, the system's answer, and how often
  // the system's dialog and the settings prompt appear. In the first row the answer is never used,
  // since the dialog isn't reached.
  test.each([
    ['an explanation refused', false, 'granted', 0, 0],
    ['a refusal', true, 'denied', 1, 0],
    ['a refusal for good', true, 'never_ask_again', 1, 1],
  ])('%s still registers the device', async (_case, goOn, answer, asked, prompts) => {
    needsPermission.mockResolvedValue(true);
    explain.mockResolvedValue(goOn);
    requestPermission.mockResolvedValue(answer);
    await push.initUmengPush();
    expect(requestPermission).toHaveBeenCalledTimes(asked);
    expect(showAlert).toHaveBeenCalledTimes(prompts);
    expect(kit.start).toHaveBeenCalledTimes(1);
  });

  test('a device token that does not come is told after 15 seconds', async () => {
    await push.initUmengPush();
    await jest.advanceTimersByTimeAsync(15_000);
    expect(warnings()).toEqual([expect.stringContaining('15 秒内未收到 deviceToken')]);
  });

  test('a registration without a token offers the settings once', async () => {
    await push.initUmengPush();
    // 'busy' says nothing of a permission and prompts nothing. The other two match whatever their
    // case, but the second of them finds the prompt already shown, which leaves one alert for
    // three events.
    for (const error of ['busy', 'Permission NOT GRANTED', 'denied']) {
      await happens('register', { deviceToken: ' ', error });
    }
    // Each event cleared the timer, so no fourth warning follows.
    await jest.advanceTimersByTimeAsync(15_000);
    expect(showAlert).toHaveBeenCalledTimes(1);
    expect(warnings()).toEqual(Array(3).fill('[UmengPush] register 未返回 deviceToken:'));
  });
});

describe('aliases', () => {
  const calls = () => [
    ...kit.setAlias.mock.calls.map((call) => ['set', ...call]),
    ...kit.removeAlias.mock.calls.map((call) => ['remove', ...call]),
  ];

  // The kit has started but no register event has come, so every test here begins without a device
  // token.
  beforeEach(() => push.initUmengPush());

  test('wait for each device token, user id first', async () => {
    await push.bindPushAliases(USER);
    // Blank values give no aliases, and such a call leaves the identity bound before it untouched.
    await push.bindPushAliases({ userId: '', phone: ' ' });
    expect(calls()).toEqual([]);
    await happens('register', { deviceToken: 'a' });
    const both = [
      ['set', '1001', 'hyyt'],
      ['set', '13800000001', 'hyyt_phone'],
    ];
    expect(calls()).toEqual(both);
    await happens('register', { deviceToken: 'b' });
    expect(calls()).toEqual([...both, ...both]);
  });

  test('of a logout before the token are removed when it comes, unless bound again', async () => {
    await push.bindPushAliases(USER);
    await push.unbindPushAliases(USER);
    await push.unbindPushAliases(OTHER);
    // The two logouts stored four aliases. This login takes '2002' out again, which leaves three
    // to remove.
    await push.bindPushAlias(OTHER.userId);
    // An empty token flushes nothing; the aliases go on waiting for a real one.
    await happens('register', { deviceToken: '' });
    await happens('register', { deviceToken: 'a' });
    // Binds '2002' a second time but removes nothing, because the store was emptied at the first
    // token.
    await happens('register', { deviceToken: 'a' });
    // The sets are listed before the removals whatever their real order, as calls() joins two
    // separate records.
    expect(calls()).toEqual([
      ['set', '2002', 'hyyt'],
      ['set', '2002', 'hyyt'],
      ['remove', '1001', 'hyyt'],
      ['remove', '13800000001', 'hyyt_phone'],
      ['remove', '13900000002', 'hyyt_phone'],
    ]);
  });

  test('of a logout before the token are removed in the next run too', async () => {
    await push.unbindPushAliases(USER);
    // The memory is gone now, so the removals can only come from storage.
    startRun();
    await push.initUmengPush();
    await happens('register', { deviceToken: 'a' });
    expect(kit.removeAlias.mock.calls.map(([alias]) => alias)).toEqual(['1001', '13800000001']);
  });

  test('that could not be removed are removed at the next registration', async () => {
    await happens('register', { deviceToken: 'a' });
    // Just the first removal fails, so '1001' is stored again while the phone is done. The next
    // registration therefore removes '1001' alone.
    kit.removeAlias.mockRejectedValueOnce(new Error('away'));
    await push.unbindPushAliases(USER);
    expect(warnings()).toEqual(['[UmengPush] removeAlias failed:']);
    await happens('register', { deviceToken: 'a' });
    expect(kit.removeAlias.mock.calls.map(([alias]) => alias)).toEqual([
      '1001',
      '13800000001',
      '1001',
    ]);
  });

  test('change in the order of logout and login, however slow the service is', async () => {
    await happens('register', { deviceToken: 'a' });
    const bound = new Set<string>();
    const slowly = (ms: number, change: () => void) =>
      new Promise<void>((resolve) => setTimeout(() => resolve(change()), ms));
    // A removal takes ten times as long as a binding. Without the queue, the removals of the
    // logout would finish last and wipe out the new login.
    kit.removeAlias.mockImplementation((alias) => slowly(500, () => bound.delete(alias)));
    kit.setAlias.mockImplementation((alias) => slowly(50, () => bound.add(alias)));
    // None of the four calls is awaited, so they are all queued before the first one has finished.
    push.bindPushAliases(OTHER);
    push.unbindPushAliases(OTHER);
    push.unbindPushAliases(USER);
    push.bindPushAliases(USER);
    await jest.runAllTimersAsync();
    expect([...bound]).toEqual(['1001', '13800000001']);
  });
});

describe('a tapped notification', () => {
  beforeEach(() => push.initUmengPush());

  // The first link value that isn't empty decides: '' and null are passed over, but the number 7
  // is taken and, not being text, opens nothing, even with a url beside it. A blank path is taken
  // too and trimmed to nothing. A path without a scheme loses its leading slash and gets the app's
  // own scheme.
  test.each([
    [{ route: '/user/orders?id=1' }, '/user/orders?id=1', 'derezir://user/orders?id=1'],
    [{ category: 'bill', path: ' mall ' }, 'bill', 'derezir://mall'],
    [{ type: 'news', url: 'https://example.com/a' }, 'news', 'https://example.com/a'],
    [{ path: '', url: null, deepLink: 'derezir://pilot' }, 'message', 'derezir://pilot'],
    [{ path: 7, url: 'https://example.com' }, 'message', undefined],
    [{ path: ' ' }, 'message', undefined],
    [undefined, 'message', undefined],
  ])('with %j counts as %s and opens %s', async (custom, category, link) => {
    // The same data without a tap must neither open nor count anything.
    await happens('remoteNotification', { clicked: false, custom });
    expect(openUrl).not.toHaveBeenCalled();
    await happens('remoteNotification', { clicked: true, custom });
    expect(trackEventData.mock.calls).toEqual([['notification_click', { category }]]);
    expect(openUrl.mock.calls).toEqual(link ? [[link]] : []);
  });

  test('whose link nothing opens leaves no secret in the log', async () => {
    // The error's text repeats the number, so logging the error would reveal it as much as logging
    // the link.
    openUrl.mockRejectedValue(new Error('tel:13800000001'));
    await happens('remoteNotification', { clicked: true, custom: { url: 'tel:13800000001' } });
    expect(warn.mock.calls).toEqual([['[UmengPush] open deep link failed:', 'tel']]);
  });
});
