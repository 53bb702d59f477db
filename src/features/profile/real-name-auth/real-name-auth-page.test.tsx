/*
 * Leads the real-name page through its whole course: the form, the face check, the return with a
 * token, and the recheck that decides the result. The web view is replaced by a stub that keeps
 * its props, so `reportReturn` can play the phone's part. `start` and `recheck` stand for the two
 * requests, and `holdNextCall` keeps an answer back where the order of events matters. Returns
 * also come as deep links from outside, which must lead to the same result.
 */
import { act, screen } from '@testing-library/react';
import { Stack } from 'expo-router';
import { StrictMode } from 'react';
import { Text } from 'react-native';
import { ApiError } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { handleDeepLink } from '@/features/web-links/deep-link';
import { AlertHost } from '@/platform/alert';
import type { WebPage } from '@/platform/web-view';
import { livenessAuthCall, livenessRecheck } from '@/services/api/liveness';
import { refreshUserInfo, userModel } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, type } from '@/test/press';
import { RealNameAuthPage } from './real-name-auth-page';

/**
 * Holds the props of the latest drawing. The name has to begin with `mock`, as Jest moves
 * `jest.mock` above the declarations and lets its factory use only outer variables named so.
 */
let mockView: Parameters<typeof WebPage>[0];
jest.mock('@/platform/web-view', () => ({
  WebPage(props: typeof mockView) {
    mockView = props;
    return null;
  },
}));
// `userModel` and every model created are one object, so a change made by a test is seen by the
// page whichever of them it reads.
jest.mock('@/session', () => {
  const person = {};
  return { refreshUserInfo: jest.fn(), userModel: person, createUserInfoModel: () => person };
});
jest.mock('@/services/api/liveness', () => ({
  ...jest.requireActual('@/services/api/liveness'),
  livenessAuthCall: jest.fn(),
  livenessRecheck: jest.fn(),
}));

const start = jest.mocked(livenessAuthCall);
const recheck = jest.mocked(livenessRecheck);
const recheckedTokens = () => recheck.mock.calls.map(([{ authToken }]) => authToken);

/**
 * This already carries a query, so the tests append further parameters with `&`.
 */
const RETURN = 'derezir://deeplink?page=/profile/real-name-auth';
const CARD = { cardName: '周知微', cardId: '34010419950612002X' };

beforeEach(() => {
  // Unlike clearing, this also removes implementations and unused one-time answers, so the
  // defaults have to be set after it.
  jest.resetAllMocks();
  // The shared person is changed in place; a new object would not be the one the page holds.
  Object.assign(userModel, { realPerson: false, cardName: '', cardNo: '' });
  start.mockResolvedValue('https://check.test/1');
  recheck.mockResolvedValue({ status: 1, ...CARD });
});

const Layout = () => (
  <>
    <Stack screenOptions={{ headerShown: false }} />
    <AlertHost />
  </>
);

/**
 * Strict mode runs effects twice in development, so a request sent carelessly from an effect would
 * show up in the call counts.
 */
const Page = () => (
  <StrictMode>
    <RealNameAuthPage />
  </StrictMode>
);

/**
 * Starts on another page and opens the form on top, which gives the tests a place to go back to.
 */
async function open(params?: { authToken: string }) {
  openRoutes('/', {
    './_layout.tsx': Layout,
    './index.tsx': () => <Text>上一页</Text>,
    './profile/real-name-auth.tsx': Page,
  });
  await act(async () => openPage({ pathname: '/profile/real-name-auth', params }));
}

const isShown = (text: string) => screen.queryByText(text) !== null;
const getValue = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value;
const submit = () => press('开始人脸识别');

/**
 * The spaces and the small x are deliberate: the request is expected with a trimmed name and a
 * capital X.
 */
async function openCheck() {
  await open();
  type('真实姓名', ' 周知微 ');
  type('身份证号', '34010419950612002x');
  await submit();
}

/** As a phone does it: the load filter, the change of address, and the page's own message. */
const reportReturn = (address: string) =>
  act(async () => {
    // All three handlers are taken before the first is called, since that call may already take
    // the web view away.
    const { onNavigate, onNavigationStateChange, onMessage } = mockView;
    expect(onNavigate(address)).toBe(false);
    onNavigationStateChange({ url: address, title: '' });
    onMessage(address, 'https://check.test');
  });

// Blank input counts as empty, and the name's length is taken after trimming. The numbers fail by
// having 15 digits, by an X in the last place but one, and by a letter other than X at the end.
test.each([
  [' ', '34010419950612002X', '请输入真实姓名'],
  [' 周 ', '34010419950612002X', '姓名至少两个字符'],
  ['周知微', ' ', '请输入身份证号'],
  ['周知微', '340104950612002', '请输入正确的18位身份证号'],
  ['周知微', '3401041995061200X2', '请输入正确的18位身份证号'],
  ['周知微', '34010419950612002A', '请输入正确的18位身份证号'],
])('"%s" with the number "%s" is refused: %s', async (name, cardNo, message) => {
  await open();
  type('真实姓名', name);
  type('身份证号', cardNo);
  await submit();
  expect(isShown(message)).toBe(true);
  expect(start).not.toHaveBeenCalled();
  await press('确定');
});

test('a check that does not start leaves the form as it was, and a double press asks once', async () => {
  const finish = holdNextCall(start);
  await openCheck();
  // The second press comes while the first request is still held, so the single call expected
  // below shows that it was ignored.
  await submit();
  expect(start.mock.calls.map(([params]) => params)).toEqual([
    { callbackUrl: RETURN, cardName: '周知微', cardNo: CARD.cardId },
  ]);
  await act(async () => finish(Promise.reject(new ApiError(0, '网络异常'))));
  expect(isShown('网络异常')).toBe(true);
  await press('确定');
  // The name keeps its typed spaces, as trimming touches only what is sent. The number already
  // stands in the field with its capital X.
  expect([getValue('真实姓名'), getValue('身份证号')]).toEqual([' 周知微 ', CARD.cardId]);
  await submit();
  expect(isShown('人脸识别')).toBe(true);
});

test('a return is heeded once, however often it is reported', async () => {
  await openCheck();
  await act(async () => {
    // Addresses that are no return go on loading, and a message with such an address changes
    // nothing.
    expect(mockView.onNavigate('https://face.test/')).toBe(true);
    mockView.onMessage('https://check.test/2', 'https://check.test');
  });
  expect(isShown('人脸识别')).toBe(true);

  const finish = holdNextCall(recheck);
  const address = `${RETURN}&authToken=a%2Bb&from=face`;
  await reportReturn(address);
  expect(isShown('正在核验认证信息')).toBe(true);
  await act(async () => finish(Promise.resolve({ status: 1, ...CARD })));
  expect(isShown('认证通过')).toBe(true);
  expect(isShown('3401 **** **** **** 002X')).toBe(true);
  // Three reports make one request. The token is passed on still encoded, with `%2B` not turned
  // into a plus, and ends before the next parameter.
  expect(recheckedTokens()).toEqual(['a%2Bb']);
  expect(refreshUserInfo).toHaveBeenCalledTimes(1);
  await pressText('返回');
  expect(isShown('上一页')).toBe(true);
});

// The token was already used by the web view's return, so the link must neither ask again nor
// disturb the result on the screen.
test('the same return that also comes as a link from outside asks nothing anew', async () => {
  await openCheck();
  await reportReturn(`${RETURN}&authToken=t1`);
  await act(async () => void handleDeepLink(`${RETURN}&authToken=t1`));
  expect(isShown('认证通过')).toBe(true);
  expect(recheck).toHaveBeenCalledTimes(1);
});

// No token, an empty one at the end, and an empty one before another parameter all mean the same:
// the form comes back filled, and nothing is asked.
test.each(['', '&authToken=', '&authToken=&from=face'])(
  'a return with "%s" was broken off',
  async (ending) => {
    await openCheck();
    await reportReturn(RETURN + ending);
    expect(isShown('人脸识别已取消，可重新提交')).toBe(true);
    await press('确定');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(getValue('身份证号')).toBe(CARD.cardId);
    expect(recheck).not.toHaveBeenCalled();
  },
);

test('whatever is no pass has failed, and the form is still filled for another try', async () => {
  // Status 3 holds for the first request only; the second attempt gets the default pass with
  // status 1. That its return is heeded shows that each check starts with a fresh flag.
  recheck.mockResolvedValueOnce({ status: 3, ...CARD });
  await openCheck();
  await reportReturn(`${RETURN}&authToken=t1`);
  expect(isShown('认证失败')).toBe(true);
  await press('重新认证');
  expect(getValue('身份证号')).toBe(CARD.cardId);
  await submit();
  await reportReturn(`${RETURN}&authToken=t2`);
  expect(isShown('认证通过')).toBe(true);
});

test('a refused token leads back, and one that has served already shows the verified person', async () => {
  recheck.mockRejectedValue(new ApiError(1, '认证凭证已失效'));
  await open({ authToken: 'spent' });
  expect(isShown('认证凭证已失效')).toBe(true);
  await press('确定');
  expect(isShown('上一页')).toBe(true);

  // From here on a refresh finds the person verified. The token is refused just as before, but now
  // the page shows the verified person instead of an alert.
  jest.mocked(refreshUserInfo).mockImplementation(async () => {
    Object.assign(userModel, { realPerson: true, cardName: '周知微', cardNo: CARD.cardId });
  });
  await act(async () =>
    openPage({ pathname: '/profile/real-name-auth', params: { authToken: 'spent' } }),
  );
  expect(isShown('已实名认证')).toBe(true);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a check whose answer got lost is asked about again, without another look at the face', async () => {
  recheck.mockRejectedValueOnce(new ApiError(504, '网络异常'));
  await openCheck();
  await reportReturn(`${RETURN}&authToken=t1`);
  await press('重试');
  expect(isShown('认证通过')).toBe(true);
  // The retry uses the same token again, and `start` is not called a second time.
  expect(recheckedTokens()).toEqual(['t1', 't1']);
  expect(start).toHaveBeenCalledTimes(1);
});

test('who is verified sees it, and of two checks since then the latter counts', async () => {
  Object.assign(userModel, { realPerson: true, cardName: '周知微', cardNo: '3401041' });
  await open();
  expect(isShown('已实名认证')).toBe(true);
  expect(isShown('3401041')).toBe(true);

  // The first answer is held while the second token passes at once. The first then arrives late
  // with status 2 and must not replace the newer pass.
  const finishFirst = holdNextCall(recheck);
  await act(async () => void handleDeepLink(`${RETURN}&authToken=t1`));
  await act(async () => void handleDeepLink(`${RETURN}&authToken=t2`));
  expect(isShown('认证通过')).toBe(true);
  await act(async () => finishFirst(Promise.resolve({ status: 2, ...CARD })));
  expect(isShown('认证通过')).toBe(true);
});

test('a failure says nothing to who has left', async () => {
  // The request outlives the page: it fails only after the person went back, when an alert would
  // appear over a page it has nothing to do with.
  const finish = holdNextCall(recheck);
  await open({ authToken: 't1' });
  await press('返回');
  await act(async () => finish(Promise.reject(new ApiError(0, '网络异常'))));
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(isShown('上一页')).toBe(true);
});
