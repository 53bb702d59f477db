/*
 * Drives the rendered SMS login form through its labelled fields and buttons, with the login
 * requests, the session step and the router replaced by mocks. The real form hook runs underneath,
 * so the tests cover its checks, its guards against double taps and its error texts. Both kinds of
 * toast feed one shared mock, so a test can read the last message whatever its kind. The clock is
 * fake and promises settle only inside act, so a test has to settle before it looks at an outcome.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { router, useRoute } from 'expo-router';
import { ApiError } from '@/core/http';
import { getCurrentRole } from '@/core/storage';
import { toast } from '@/core/toast';
import { loginBySms, sendLoginSms } from '@/services/api/login';
import { completeLogin } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { SmsLoginScreen } from './sms-login-screen';

// Jest lifts these calls above the imports, so the screen gets the mocks as soon as it is loaded.
jest.mock('expo-router', () => ({
  router: { dismissTo: jest.fn() },
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: jest.fn(() => ({})),
}));
jest.mock('@/session', () => ({ completeLogin: jest.fn() }));
jest.mock('@/services/api/login', () => ({
  loginBySms: jest.fn(),
  sendLoginSms: jest.fn(),
  // The prefix makes the mapped role differ from the app role, so a request built without the
  // mapping would fail the comparison.
  toApiSmsLoginRole: (role: string) => `api-${role}`,
}));

const PHONE = '13800138000';
const notice = jest.fn();

const openScreen = () => render(<SmsLoginScreen />, { wrapper: SafeArea });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const agree = () => fireEvent.click(screen.getByRole('checkbox'));
/**
 * An empty async act lets queued promise callbacks run and applies the state updates they cause.
 */
const settle = () => act(async () => {});
/**
 * Goes second by second, each in its own act, so a timer that is set anew after a render still
 * gets its turn.
 */
const seconds = async (count: number) => {
  for (let second = 0; second < count; second += 1) {
    await act(async () => jest.advanceTimersByTime(1000));
  }
};

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps return values, so a test that sets a lasting one has to
  // put it back itself.
  jest.clearAllMocks();
  localStorage.clear();
  jest.spyOn(toast, 'info').mockImplementation(notice);
  jest.spyOn(toast, 'error').mockImplementation(notice);
});

test.each([
  ['pilot', 'pilot'],
  [undefined, 'user'],
  ['admin', 'user'],
])('opened for the role %s it is the login of the %s', async (role, expected) => {
  jest.mocked(useRoute).mockReturnValue({ params: { role } } as never);
  openScreen();
  expect(getCurrentRole()).toBe(expected);
  type('手机号', PHONE);
  press('获取验证码');
  await settle();
  expect(sendLoginSms).toHaveBeenCalledWith(PHONE, expected);
  jest.mocked(useRoute).mockReturnValue({} as never);
});

test('two taps send one code, and the next one waits for the countdown', async () => {
  const finishSending = holdNextCall(jest.mocked(sendLoginSms));
  openScreen();
  type('手机号', ` ${PHONE}`);
  const control = screen.getByRole('button', { name: '获取验证码' });
  // Both clicks fall into one act, before a new render could disable the button, so only a guard
  // that works at once stops the second.
  act(() => {
    control.click();
    control.click();
  });
  expect(sendLoginSms).toHaveBeenCalledTimes(1);

  finishSending();
  await settle();
  expect(notice).toHaveBeenLastCalledWith('验证码已发送', '如未收到请稍后重试');
  expect(document.activeElement).toBe(screen.getByLabelText('验证码'));
  await seconds(1);
  press('59s');
  expect(sendLoginSms).toHaveBeenCalledTimes(1);

  // With the second above, these 59 make up the 60 of the countdown, and the button has its first
  // label again.
  await seconds(59);
  press('获取验证码');
  expect(sendLoginSms).toHaveBeenCalledTimes(2);
  await settle();
});

// The message of an ApiError is shown as it is, while another error gives way to the general text.
test.each([
  ['发送过于频繁', new ApiError(500, '发送过于频繁')],
  ['验证码发送失败，请稍后重试', new Error('anything')],
])('a code that was not sent can be asked for again: %s', async (text, failure) => {
  jest.mocked(sendLoginSms).mockRejectedValueOnce(failure);
  openScreen();
  type('手机号', PHONE);
  press('获取验证码');
  await settle();
  expect(screen.queryByText(text)).toBeTruthy();
  expect(notice).toHaveBeenLastCalledWith('发送失败');
  press('获取验证码');
  expect(sendLoginSms).toHaveBeenCalledTimes(2);
  await settle();
});

// The first row has a bad number and a bad code as well, which shows that the agreement is checked
// first.
test.each([
  ['no agreement', false, '1', '1', '请先阅读并同意相关协议'],
  ['a number that no phone has', true, '12800138000', '1234', '请输入正确的手机号'],
  ['a number of ten digits', true, '1380013800', '1234', '请输入正确的手机号'],
  ['a code of three digits', true, PHONE, '123', '请输入验证码'],
])('%s keeps the login from starting', (_name, agreed, phone, code, text) => {
  openScreen();
  if (agreed) agree();
  type('手机号', phone);
  type('验证码', code);
  press('登录');
  expect(screen.queryByText(text)).toBeTruthy();
  expect(notice).toHaveBeenCalledTimes(1);
  expect(loginBySms).not.toHaveBeenCalled();
});

function fillIn() {
  agree();
  type('手机号', PHONE);
  // Letters pass as a code too; what the check refuses above is a code of three digits.
  type('验证码', 'abcd');
}

test('two presses log in once and lead to the home of the role', async () => {
  const result = { token: 'token' };
  jest.mocked(loginBySms).mockResolvedValue(result as never);
  openScreen();
  fillIn();
  const button = screen.getByRole('button', { name: '登录' });
  act(() => {
    button.click();
    button.click();
  });
  await settle();
  expect(jest.mocked(loginBySms).mock.calls).toEqual([
    [{ appRole: 'user', mobile: PHONE, code: 'abcd', role: 'api-user' }],
  ]);
  expect(completeLogin).toHaveBeenCalledWith('user', result);
  expect(jest.mocked(router.dismissTo).mock.calls).toEqual([['/user']]);
});

test.each([
  ['登录返回缺少 token', new ApiError(0, '登录返回缺少 token')],
  ['登录失败，请稍后重试', new Error('IM 登录失败，请重试')],
])('a failed login says so, keeps the form and can be tried again: %s', async (text, failure) => {
  // The failure comes after loginBySms has answered, so this covers the second step of the login.
  // It rejects once, and the retry below gets through.
  jest.mocked(completeLogin).mockRejectedValueOnce(failure);
  openScreen();
  fillIn();
  fireEvent.keyDown(screen.getByLabelText('验证码'), { key: 'Enter' });
  await settle();
  expect(screen.queryByText(text)).toBeTruthy();
  expect(notice).toHaveBeenLastCalledWith('登录失败', text);
  expect(router.dismissTo).not.toHaveBeenCalled();
  expect(screen.getByLabelText<HTMLInputElement>('手机号').value).toBe(PHONE);

  press('登录');
  await settle();
  expect(router.dismissTo).toHaveBeenCalledWith('/user');
});
