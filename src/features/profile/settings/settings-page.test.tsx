/*
 * Drives the whole settings page through its buttons, with the router, server calls, uploads and
 * alerts replaced by mocks and with fake timers. Two people are logged in before each test, XU as
 * user and CHEN as pilot, and the page opens for the pilot. `openSettings` and `press` both end in
 * `settle`, so that timers and promises have moved on before a test looks at the screen. Tests
 * about timing use `holdNextCall` to keep one call pending while something else happens.
 */
import { act, configure, fireEvent, render, screen } from '@testing-library/react';
import { router, useRoute } from 'expo-router';
import { APP_VERSION } from '@/core/app-info';
import { ApiError } from '@/core/http';
import { type AppRole, getAccount, getRoleStorage, setCurrentRole } from '@/core/storage';
import { showAlert } from '@/platform/alert';
import { cancelAccount, isAccountGone } from '@/services/api/login';
import { toUserInfo, type UserInfo } from '@/services/api/login-answers';
import { getUserProfile, updateAvatar, updateNickname } from '@/services/api/profile';
import { pickAndCropImage, type UploadResult, uploadImages } from '@/services/uploads';
import { completeLogout, saveRoleSession } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { SettingsPage } from './settings-page';

/**
 * Keeps the latest focus effect, so that a test can play a return to the page. Jest lifts
 * `jest.mock` above the imports and lets its factory use outer variables if their names begin with
 * `mock`.
 */
const mockFocus = { again: () => {} };
jest.mock('expo-router', () => ({
  router: { canGoBack: () => true, back: jest.fn(), push: jest.fn(), replace: jest.fn() },
  useFocusEffect(effect: () => void) {
    // Required in here because the lifted factory can't refer to the file's imports.
    const { useEffect } = require('react');
    mockFocus.again = effect;
    useEffect(effect, [effect]);
  },
  useIsFocused: () => true,
  usePathname: () => '/profile/settings',
  useRoute: jest.fn(),
}));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api/login');
jest.mock('@/services/api/profile');
jest.mock('@/services/uploads', () => ({ pickAndCropImage: jest.fn(), uploadImages: jest.fn() }));
// Replaces the logout alone; `saveRoleSession` and the other session calls keep their own code, so
// tokens can be read back from the role storage.
jest.mock('@/session/complete-logout', () => ({ completeLogout: jest.fn() }));

const CHEN = toUserInfo({ userId: '2', nickname: '飞手陈默', loginPhone: '13800000002' });
const XU = toUserInfo({ userId: '1', nickname: '老许', loginPhone: '13800000001' });

beforeEach(() => {
  jest.useFakeTimers();
  // Empties the recorded calls but leaves implementations in place, which is why the defaults are
  // set again below.
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
  // Takes back the `autoPickAvatar` that one test sets, or later tests would start a pick on
  // opening.
  jest.mocked(useRoute).mockReturnValue({ params: {} } as never);
  jest.mocked(pickAndCropImage).mockResolvedValue('blob:new');
  jest.mocked(uploadImages).mockResolvedValue([{ url: 'uploads/new.jpg' }]);
  logIn('user', XU);
  // Comes last because `logIn` also switches the current role, and the page takes its role from
  // there when it opens.
  logIn('pilot', CHEN);
});

afterEach(() => jest.useRealTimers());

function logIn(role: AppRole, userInfo: UserInfo) {
  saveRoleSession(role, { token: `${role}-token`, userInfo } as never);
  setCurrentRole(role);
}

/**
 * The async variant lets promises resolve between timers, and `act` applies the state changes that
 * follow.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(700));
async function openSettings(person = CHEN) {
  // The page refreshes the record on opening, so this answer, rather than the one stored by
  // `logIn`, decides what is shown.
  jest.mocked(getUserProfile).mockResolvedValue(person);
  const { unmount } = render(<SettingsPage />, { wrapper: SafeArea });
  await settle();
  return unmount;
}
const button = (name: string | RegExp) => screen.getByRole('button', { name });
async function press(name: string | RegExp) {
  fireEvent.click(button(name));
  await settle();
}
/**
 * Leaves out the buttons, which the avatar alert passes as a third argument.
 */
const alerts = () => jest.mocked(showAlert).mock.calls.map(([title, text]) => [title, text]);
const isOpen = (name: string) => screen.queryByRole('dialog', { name }) !== null;
const shownPicture = () => button('头像').querySelector('img')?.getAttribute('src');

test.each([
  ['13800000002', '', '', '', ['138****0002']],
  ['1380000000', '7', '', '', ['1380000000', '绑定主体', '已绑定大客户主体']],
  ['', '7', '皖粮集团', '合肥市', ['绑定主体', '皖粮集团', '代理区域', '合肥市区域代理']],
  ['', '', '皖粮集团', '合肥市', []],
])('phone "%s", key account "%s" "%s" "%s"', async (loginPhone, kaId, company, city, texts) => {
  await openSettings({ ...CHEN, loginPhone, kaId, kaCompanyName: company, kaCityName: city });
  // Matches whatever the phone and key account rows could show, so a row too many fails as well.
  // In the table, the number of ten digits stays unmasked, and the last case expects no match at
  // all.
  const shown = /^(1\d.*|绑定主体|已绑定.*|皖粮.*|代理区域|.*区域代理)$/;
  expect(screen.queryAllByText(shown).map((text) => text.textContent)).toEqual(texts);
});

test('the app tells of itself the version that its updates are compared with', async () => {
  await openSettings();
  await press('关于禾翼云途');
  expect(screen.getByText(`版本 ${APP_VERSION}`)).toBeTruthy();
});

test('asked for it, the page starts a pick once, and one without a picture says nothing', async () => {
  jest.mocked(useRoute).mockReturnValue({ params: { autoPickAvatar: 'true' } } as never);
  // As in a browser that opens no file window by itself.
  holdNextCall(jest.mocked(pickAndCropImage));
  // Strict mode runs mount effects twice, which would start two picks if `useAutoPick` kept no
  // note of the first.
  configure({ reactStrictMode: true });
  await openSettings();
  configure({ reactStrictMode: false });
  act(() => mockFocus.again());
  await settle();
  expect(pickAndCropImage).toHaveBeenCalledTimes(1);

  jest.mocked(pickAndCropImage).mockResolvedValueOnce(undefined);
  // Two clicks with no time between them count as one pick, which brings the total to two. That
  // they work at all shows that the pending first pick blocks nothing.
  fireEvent.click(button('头像'));
  await press('头像');
  expect(pickAndCropImage).toHaveBeenCalledTimes(2);
  expect(alerts()).toEqual([]);

  jest.mocked(pickAndCropImage).mockRejectedValueOnce(new Error('no picture'));
  await press('头像');
  expect(alerts()).toEqual([['选择图片失败', '请稍后重试']]);
  expect(uploadImages).not.toHaveBeenCalled();
});

test('a picture that could not be saved shows until the page comes to the front again', async () => {
  await openSettings({ ...CHEN, avatarUrl: 'avatars/2.svg' });
  jest.mocked(updateAvatar).mockRejectedValueOnce(new ApiError(500, '服务繁忙'));
  await press('头像');
  expect(alerts()).toEqual([['头像更新失败', '请稍后重试']]);
  expect(shownPicture()).toBe('blob:new');
  // The refresh on focus succeeds, and with it the picked picture gives way to the stored one.
  act(() => mockFocus.again());
  await settle();
  expect(shownPicture()).toMatch(/avatars\/2\.svg$/);
});

test('whoever logs in during the upload keeps their own picture', async () => {
  await openSettings();
  const finish = holdNextCall<UploadResult[]>(jest.mocked(uploadImages));
  await press('头像');
  // Another person in the same role: the check after the upload must compare the login, not just
  // the role.
  logIn('pilot', XU);
  finish([{ url: 'uploads/new.jpg' }]);
  await settle();
  expect(updateAvatar).not.toHaveBeenCalled();
});

test('a nickname is sent once, without spaces, and a refused one stays to be corrected', async () => {
  await openSettings();
  await press(/^名称/);
  const answer = (name: string) => type('昵称', name);
  // Blanks are trimmed to an empty name, at which `save` returns before any call.
  answer('  ');
  await press('确认');
  expect(updateNickname).not.toHaveBeenCalled();

  jest.mocked(updateNickname).mockRejectedValueOnce(new ApiError(500, '昵称已被使用'));
  answer(' 小陈 ');
  await press('确认');
  expect(alerts()).toEqual([['修改失败', '昵称已被使用']]);
  expect(isOpen('修改昵称')).toBe(true);

  jest.mocked(updateNickname).mockResolvedValueOnce({ userInfo: { ...CHEN, nickname: '小陈' } });
  const confirm = button('确认');
  // Both clicks fall into one `act`, before a render could disable the button, so the guard in
  // `run` has to stop the second.
  await act(async () => {
    confirm.click();
    confirm.click();
  });
  await settle();
  const call = ['小陈', getAccount('pilot')];
  // One call is the refused attempt, the other stands for the double click.
  expect(jest.mocked(updateNickname).mock.calls).toEqual([call, call]);
  expect(isOpen('修改昵称')).toBe(false);
  expect(button(/^名称/).textContent).toContain('小陈');
});

test('a nickname that was changed without an answer shows, and no failure', async () => {
  await openSettings();
  await press(/^名称/);
  type('昵称', '小陈');
  // The call fails, yet the record read afterwards has the new name, so the change counts as done.
  jest.mocked(updateNickname).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  jest.mocked(getUserProfile).mockResolvedValue({ ...CHEN, nickname: '小陈' });
  await press('确认');
  expect(alerts()).toEqual([]);
  expect(isOpen('修改昵称')).toBe(false);
  expect(button('名称 小陈')).toBeTruthy();
});

test('a nickname that is sent again stays that of the account, though the role has changed', async () => {
  await openSettings();
  await press(/^名称/);
  type('昵称', '小陈');
  const pilot = getAccount();
  jest.mocked(updateNickname).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await press('确认');
  // Holds the look at the record that comes before the name is sent again. It ends with the old
  // nickname, so a second call follows, after the role has changed.
  const finish = holdNextCall(jest.mocked(getUserProfile));
  await press('确认');
  setCurrentRole('user');
  await act(async () => finish(CHEN));
  expect(updateNickname).toHaveBeenCalledTimes(2);
  expect(updateNickname).toHaveBeenLastCalledWith('小陈', pilot);
});

test('a confirmed logout comes once, after its dialog has closed, even when the page is left', async () => {
  const leave = await openSettings();
  await press('退出登录');
  await press('取消');
  expect(completeLogout).not.toHaveBeenCalled();

  await press('退出登录');
  // An expectation that fails in here is caught by `useLeaveAccount`; the test then fails below,
  // as no route is replaced.
  jest.mocked(completeLogout).mockImplementationOnce(async () => {
    expect(isOpen('提示')).toBe(false);
  });
  const confirm = button('确认');
  // The second click meets a closing dialog, and `leave` unmounts the page before the closing has
  // ended.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  leave();
  await settle();
  expect(jest.mocked(completeLogout).mock.calls).toEqual([['pilot']]);
  expect(jest.mocked(router.replace).mock.calls).toEqual([['/login']]);
});

test('only the left answer destroys the account, that of the role shown, and a failure leaves the choice', async () => {
  await openSettings();
  await press('注销账户');
  await press('取消');
  expect(cancelAccount).not.toHaveBeenCalled();

  await press('注销账户');
  jest.mocked(cancelAccount).mockRejectedValueOnce(new ApiError(500, '还有未完成的订单'));
  await press('继续注销');
  // An error that is no ApiError gets the general text, while the server's own words are shown as
  // they came.
  jest.mocked(cancelAccount).mockRejectedValueOnce(new Error('broken'));
  await press('继续注销');
  expect(alerts()).toEqual([
    ['注销失败', '还有未完成的订单'],
    ['注销失败', '注销失败，请稍后重试'],
  ]);
  expect(isOpen('注销账户')).toBe(true);
  expect(completeLogout).not.toHaveBeenCalled();

  jest.mocked(completeLogout).mockImplementationOnce(async () => {
    // A failure here would end in a third alert, which the count below notices.
    expect(isOpen('注销账户')).toBe(false);
  });
  await press('继续注销');
  expect(alerts()).toHaveLength(2);
  expect(jest.mocked(cancelAccount).mock.calls).toEqual([['pilot'], ['pilot'], ['pilot']]);
  expect(jest.mocked(completeLogout).mock.calls).toEqual([['pilot']]);
  // The user role belongs to another person, XU, so its login outlasts the pilot's cancelled
  // account.
  expect(getRoleStorage('user').getAccessToken()).toBe('user-token');
});

test('an account that was cancelled without an answer is left', async () => {
  await openSettings();
  jest.mocked(cancelAccount).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  // The server confirms that the account is gone, so the lost answer is no failure.
  jest.mocked(isAccountGone).mockResolvedValueOnce(true);
  await press('注销账户');
  await press('继续注销');
  expect(alerts()).toEqual([]);
  expect(jest.mocked(completeLogout).mock.calls).toEqual([['pilot']]);
});

test('a cancelled account is gone from the other role too', async () => {
  // Puts the same person into both roles. This also makes user the current role, hence the switch
  // back.
  logIn('user', CHEN);
  setCurrentRole('pilot');
  await openSettings();
  await press('注销账户');
  await press('继续注销');
  expect(getRoleStorage('user').getAccessToken()).toBeNull();
});

test('a cancelled account is left also when its dialog was closed meanwhile', async () => {
  await openSettings();
  // Keeps the cancellation under way while the dialog is closed; the logout must still follow once
  // it ends.
  const finish = holdNextCall<void>(jest.mocked(cancelAccount));
  await press('注销账户');
  await press('继续注销');
  await press('取消');
  expect(isOpen('注销账户')).toBe(false);
  finish();
  await settle();
  expect(jest.mocked(completeLogout).mock.calls).toEqual([['pilot']]);
});
