/*
 * Runs the version check hook and the update dialog together, with the request and the in-app
 * browser mocked and the clock faked. Root joins the two as a root view would, offer sets the
 * server's answer, and wait moves the clock inside act so that timers and promises settle. The
 * hook keeps its result in the module's updateState, so unmounting and rendering Root again stands
 * for a new root view within the same run.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { APP_VERSION } from '@/core/app-info';
import { request } from '@/core/http';
import { resetPrivacyConsent, setPrivacyConsented } from '@/core/storage';
import { toast } from '@/core/toast';
import { openInAppBrowser } from '@/platform/in-app-browser';
import { pressText } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { AppVersionUpdateModal } from './app-version-update-modal';
import { updateState, useAppVersionCheck } from './use-app-version-check';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));
jest.mock('@/platform/in-app-browser', () => ({ openInAppBrowser: jest.fn() }));

const ask = jest.mocked(request);
const info = jest.spyOn(toast, 'info').mockReturnValue();
const warn = jest.spyOn(console, 'warn');

// The shared state is emptied because a finished check leaves isCheckDue at false, and the hook's
// ??= would keep that and skip the check in the next test. Consent has to be there before Root is
// rendered, since the hook reads it on mount.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  warn.mockReturnValue();
  Object.assign(updateState, { isCheckDue: undefined, info: undefined });
  setPrivacyConsented();
});

function Root() {
  const { updateInfo, confirmUpdate, dismissUpdate } = useAppVersionCheck();
  return (
    <AppVersionUpdateModal
      onConfirm={confirmUpdate}
      onDismiss={dismissUpdate}
      updateInfo={updateInfo}
    />
  );
}

/**
 * A version of 9.0 is meant to be newer than the app's own; entry overrides or adds single fields.
 */
const offer = (entry: object) =>
  ask.mockResolvedValue({ android: { latestVersion: '9.0', updateUrl: 'https://a.b/', ...entry } });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = () => screen.queryByRole('dialog') !== null;

/**
 * Tries the Escape key and a full press on the mask, the ways out that need no button.
 */
function tryToLeave() {
  fireEvent.keyUp(document, { key: 'Escape' });
  const mask = screen.getByTestId('modal-mask');
  fireEvent.mouseDown(mask);
  fireEvent.mouseUp(mask);
}

test('asks once per run, without a token, and an update that was put off stays away', async () => {
  offer({});
  const { unmount } = render(<Root />, { wrapper: SafeArea });
  // The check waits 400 ms after mounting: at 399 nothing is sent, and the next millisecond sends
  // it.
  await wait(399);
  expect(ask).not.toHaveBeenCalled();
  await wait(1);
  expect(ask).toHaveBeenCalledWith(
    '/api/v1/app/version/check',
    expect.objectContaining({
      data: { version: APP_VERSION, platform: 'android' },
      skipAuth: true,
    }),
  );
  expect(screen.getByText('发现新版本')).toBeTruthy();
  await pressText('稍后再说');
  expect(isShown()).toBe(false);

  // The second root finds isCheckDue false and no stored info, so it neither asks again nor shows
  // the dialog.
  unmount();
  render(<Root />, { wrapper: SafeArea });
  await wait(1000);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(false);
});

test('a forced update stays, also when the root view is made anew', async () => {
  offer({ forceUpdate: 1 });
  const { unmount } = render(<Root />, { wrapper: SafeArea });
  await wait(400);
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual(['立即更新']);
  act(tryToLeave);
  await pressText('立即更新');
  expect(openInAppBrowser).toHaveBeenCalledWith('https://a.b/');
  expect(isShown()).toBe(true);

  // The new hook starts from the stored info without another request. Its dismissUpdate ignores a
  // forced update, so a third root still finds the info and draws the dialog at once.
  unmount();
  const { result } = renderHook(useAppVersionCheck);
  act(() => result.current.dismissUpdate());
  expect(result.current.updateInfo?.forceUpdate).toBe(true);
  render(<Root />, { wrapper: SafeArea });
  expect(screen.getByText('需更新后继续使用')).toBeTruthy();
});

test('consent that is given during the run starts no check', async () => {
  resetPrivacyConsent();
  const { unmount } = render(<Root />, { wrapper: SafeArea });
  // The first mount has already stored false for isCheckDue, so consent given now changes nothing
  // until the next run.
  setPrivacyConsented();
  unmount();
  render(<Root />, { wrapper: SafeArea });
  await wait(1000);
  expect(ask).not.toHaveBeenCalled();
});

test('a check that fails shows nothing', async () => {
  ask.mockRejectedValue(new Error('offline'));
  render(<Root />, { wrapper: SafeArea });
  await wait(1000);
  // A failed check is only logged; there is no toast, as the user didn't ask for it.
  expect(warn).toHaveBeenCalledWith('[AppVersion] 版本检查失败:', expect.any(Error));
  expect(isShown()).toBe(false);
  expect(info).not.toHaveBeenCalled();
});

test.each([
  ['is missing', { updateUrl: ' ' }, undefined, '更新地址无效'],
  ['is refused with a reason', {}, new Error('网页地址有误，无法打开'), '网页地址有误，无法打开'],
  ['is refused without one', {}, new Error(''), '无法打开更新页面'],
])('an address that %s says so, and the dialog stays', async (_name, entry, failure, message) => {
  offer(entry);
  // Rejects once, and only in the rows with a failure. The blank address is turned down by the
  // hook before the browser is called.
  if (failure) jest.mocked(openInAppBrowser).mockRejectedValueOnce(failure);
  render(<Root />, { wrapper: SafeArea });
  await wait(400);
  await pressText('立即更新');
  expect(info.mock.calls).toEqual([[message]]);
  expect(isShown()).toBe(true);
});
