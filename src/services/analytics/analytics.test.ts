/*
 * Tests the start and the reporters through the public index, with a fake kit in place of the
 * platform's. Each test gets freshly loaded modules, because the start flags, the current page and
 * the lock's tail live in module state. Tests of reports await a start first, since reports made
 * earlier are dropped.
 */
import { resetPrivacyConsent, setPrivacyConsented } from '@/core/storage';
import { holdNextCall } from '@/test/hold-next-call';

const native = {
  init: jest.fn(),
  signIn: jest.fn(),
  enterPage: jest.fn(),
  leavePage: jest.fn(),
  sendEvent: jest.fn(),
  sendEventData: jest.fn(),
};

let analytics: typeof import('@/services/analytics');
let lock: typeof import('./start-lock').umengInitLock;
const warn = jest.spyOn(console, 'warn');

beforeEach(() => {
  jest.resetModules();
  jest.resetAllMocks();
  jest.doMock('@/platform/analytics-sdk', () => ({ RNTUmengAnalytics: native }));
  jest.spyOn(console, 'info').mockReturnValue();
  warn.mockReturnValue();
  native.init.mockResolvedValue(undefined);
  setPrivacyConsented();
  analytics = require('@/services/analytics');
  // Loaded from the same fresh registry as the service, so it is the very lock that the start
  // waits on.
  lock = require('./start-lock').umengInitLock;
});

test('nothing reaches the vendor before consent, and the same call works after it', async () => {
  resetPrivacyConsent();
  await analytics.initUmengAnalytics();
  analytics.trackSignIn('1', 'user');
  expect(warn).toHaveBeenCalledWith('[UmengAnalytics] 初始化已阻止：用户尚未同意隐私政策');
  expect([native.init.mock.calls, native.signIn.mock.calls]).toEqual([[], []]);

  setPrivacyConsented();
  await analytics.initUmengAnalytics();
  analytics.trackSignIn('1', 'user');
  expect(native.signIn.mock.calls).toEqual([['1', 'user']]);
});

test('one start runs at a time, and a failed one can be tried again', async () => {
  // Fails the first start only; the second gets the success set in `beforeEach`.
  native.init.mockRejectedValueOnce(new Error('no network'));
  const first = analytics.initUmengAnalytics();
  // Returns at once because the first start is still under way, so `init` is counted once.
  await analytics.initUmengAnalytics();
  await first;
  analytics.trackEvent('search');
  expect(native.init).toHaveBeenCalledTimes(1);
  expect(native.sendEvent).not.toHaveBeenCalled();

  await analytics.initUmengAnalytics();
  // Does nothing, as the start before it succeeded: one failure and one success make two calls.
  await analytics.initUmengAnalytics();
  analytics.trackEvent('search');
  expect(native.init).toHaveBeenCalledTimes(2);
  expect(native.sendEvent).toHaveBeenCalledTimes(1);
});

test('the start waits for an earlier holder of the lock, also for one that fails', async () => {
  const task = jest.fn<Promise<void>, []>();
  const finish = holdNextCall(task);
  const holder = lock.acquire(task);
  const start = analytics.initUmengAnalytics();
  // Gives pending promise callbacks a turn; a start that did not wait would have reached `init` by
  // now.
  await new Promise(process.nextTick);
  expect(native.init).not.toHaveBeenCalled();

  finish(Promise.reject(new Error('push failed')));
  await expect(holder).rejects.toThrow('push failed');
  await start;
  expect(native.init).toHaveBeenCalledTimes(1);
});

test('reserved words and failures of the kit drop the event with a warning', async () => {
  await analytics.initUmengAnalytics();
  analytics.trackEvent('du');
  analytics.trackEventData('search', { keyword: 'a', ts: '1' });
  expect([native.sendEvent.mock.calls, native.sendEventData.mock.calls]).toEqual([[], []]);
  const reasons = warn.mock.calls.map(([text, error]) => `${text} ${error.message}`);
  expect(reasons).toEqual([
    '[UmengAnalytics] sendEvent failed: [du] 是保留字段，不能作为 event id.',
    '[UmengAnalytics] sendEventData failed: ts 是保留字段，不能作为 event data 的 key.',
  ]);

  native.signIn.mockImplementation(() => {
    throw new Error('kit');
  });
  expect(() => analytics.trackSignIn('1', 'user')).not.toThrow();
  // This version of the kit has no sendError.
  expect(() => analytics.trackError('x')).not.toThrow();
  // Two refused events and the failing sign-in make three; the missing `sendError` is skipped
  // without a warning.
  expect(warn).toHaveBeenCalledTimes(3);
});

test('only one page is current at a time', async () => {
  await analytics.initUmengAnalytics();
  analytics.trackEnterPage('/a');
  // Dropped while `/a` is current, so leaving `/b` has no effect either. Once `/a` is left, `/b`
  // can be entered.
  analytics.trackEnterPage('/b');
  analytics.trackLeavePage('/b');
  analytics.trackLeavePage('/a');
  analytics.trackEnterPage('/b');
  expect(native.enterPage.mock.calls).toEqual([['/a'], ['/b']]);
  expect(native.leavePage.mock.calls).toEqual([['/a']]);
});

test('every event id is its key in snake case', () => {
  // `\B` spares a capital at the very start of a key: `signIn` and `SignIn` would both become
  // `sign_in`.
  const ids = Object.keys(analytics.AnalyticsEvent).map((key) =>
    key.replace(/\B[A-Z]/g, '_$&').toLowerCase(),
  );
  expect(Object.values(analytics.AnalyticsEvent)).toEqual(ids);
});
