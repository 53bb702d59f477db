/*
 * Runs the whole tab through real routes, for the user and for the pilot, with the API and the
 * sending of events mocked. `openTab` stores a session, lets the server answer with the same
 * person and draws the page of that role. The tests then press, leave and return, and look at
 * three records: `told` for toasts, `opened` for navigation and `eventsSent` for analytics. Time
 * is faked, so `settle` has to run between presses that are meant to count separately.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { endSplash } from '@/core/splash';
import { type AppRole, setCurrentRole } from '@/core/storage';
import { toast } from '@/core/toast';
import { trackEvent, trackEventData } from '@/services/analytics';
import { toUserInfo, type UserInfo } from '@/services/api/login-answers';
import { checkAvatarGuide, dismissAvatarGuide, getUserProfile } from '@/services/api/profile';
import { fetchPublishMyStats } from '@/services/api/publish';
import { saveRoleSession } from '@/session';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { PilotProfilePage } from './pilot-profile-page';
import { UserProfilePage } from './user-profile-page';

// The rest of the module stays real, so the events keep their true names and the tables below can
// compare them as plain strings.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEvent: jest.fn(),
  trackEventData: jest.fn(),
}));
jest.mock('@/services/api/profile');
jest.mock('@/services/api/publish');

const told = jest.fn();
/**
 * A spy without an implementation of its own: the call is recorded and the navigation still
 * happens.
 */
const opened = jest.spyOn(router, 'push');
const STATS = { publishCount: 23, favoriteCount: 9, likeCount: 52, viewCount: 210 };

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets the calls but keeps the implementations, so answers changed by one test would
  // reach the next. The defaults are therefore set again below.
  jest.clearAllMocks();
  localStorage.clear();
  jest.spyOn(toast, 'info').mockImplementation(told);
  jest.mocked(fetchPublishMyStats).mockResolvedValue(STATS);
  jest.mocked(checkAvatarGuide).mockResolvedValue(false);
  jest.mocked(dismissAvatarGuide).mockResolvedValue();
});

afterEach(() => jest.useRealTimers());

/** Until a next press is no longer taken for the second one of a double press. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(700));

/**
 * Role and session are stored before the routes open, because the page reads them on its first
 * drawing. Fields left out of `person` are filled in by `toUserInfo`. The final `settle` lets the
 * first answers arrive.
 */
async function openTab(role: AppRole, person: Partial<UserInfo>) {
  const userInfo = toUserInfo({ userId: '7', nickname: '陈默', ...person });
  setCurrentRole(role);
  saveRoleSession(role, { token: 'token', refreshToken: 'refresh', role, userInfo });
  jest.mocked(getUserProfile).mockResolvedValue(userInfo);
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': role === 'pilot' ? PilotProfilePage : UserProfilePage,
    './[...page].tsx': () => null,
  });
  await settle();
}

/**
 * Takes the focus away from the tab and gives it back. The push to the other page lands in
 * `opened` too, so a test that checks navigation afterwards clears the spy first.
 */
async function leaveAndReturn() {
  await act(async () => router.push('/elsewhere'));
  await settle();
  await act(async () => router.back());
  await settle();
}

/**
 * Both buttons are looked up before the first click, so the second still has its target if the
 * first changes the page. No faked time passes between the clicks.
 */
function pressAtOnce(...names: string[]) {
  const buttons = names.map((name) => screen.getByRole('button', { name }));
  return act(async () => {
    for (const button of buttons) fireEvent.click(button);
  });
}

const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * Grouped by function, not by time: plain events come first, then those with data.
 */
const eventsSent = () => [
  ...jest.mocked(trackEvent).mock.calls,
  ...jest.mocked(trackEventData).mock.calls,
];

/**
 * The audit is already approved here, so a refusal can come only from the missing real name.
 */
const NEWCOMER = { realPerson: false, pilotAuditStatus: 2 };
const APPLICANT = { realPerson: true, pilotAuditStatus: 1 };
const CERTIFIED = { realPerson: true, pilotAuditStatus: 2 };
const CERT_EVENT = 'my_flyer_cert_click';

// Each row gives the entry, the person, the outcome and the events. An outcome that begins with a
// slash is the page that opens; any other is the text of the toast. The events are expected for
// refused presses too: a newcomer who presses 飞手认证 is stopped, yet the click is sent with
// `certified`.
test.each<[string, Partial<UserInfo>, string, unknown[][]]>([
  [
    '飞手认证',
    NEWCOMER,
    '请先完成实名认证，再申请飞手认证',
    [[CERT_EVENT, { cert_status: 'certified' }]],
  ],
  ['飞手认证', APPLICANT, '/profile/flyer-cert', [[CERT_EVENT, { cert_status: 'applying' }]]],
  ['我的下单码', NEWCOMER, '请先完成实名认证', []],
  ['我的下单码', APPLICANT, '请先完成飞手认证', []],
  ['我的下单码', CERTIFIED, '/profile/my-order-code', []],
  ['主页维护', APPLICANT, '请先完成飞手认证', [['my_home_maintenance_click']]],
  ['主页维护', CERTIFIED, '/profile/intro', [['my_home_maintenance_click']]],
  [
    '实名认证',
    NEWCOMER,
    '/profile/real-name-auth',
    [['my_realname_verify_click', { status: 'not_started' }]],
  ],
  ['作业报价', NEWCOMER, '/profile/job-quote', [['my_job_quote_click']]],
])('a pilot presses %s with %j: %s', async (title, person, outcome, events) => {
  await openTab('pilot', person);
  await press(title);
  const isPage = outcome.startsWith('/');
  expect(told.mock.calls).toEqual(isPage ? [] : [[outcome]]);
  expect(opened.mock.calls).toEqual(isPage ? [[{ pathname: outcome }]] : []);
  expect(eventsSent()).toEqual(events);
});

// The first pair shows that the block is shared by different entries. The second pair goes to the
// chat, which lies outside the profile pages and opens by another way, but must open once as well.
test('of two presses in a row only the first opens its page', async () => {
  await openTab('user', CERTIFIED);
  await pressAtOnce('我的订单', '设置');
  expect(opened.mock.calls).toEqual([[{ pathname: '/profile/my-orders' }]]);

  await act(async () => router.back());
  await settle();
  opened.mockClear();
  await pressAtOnce('在线客服', '在线客服');
  expect(opened.mock.calls).toEqual([
    [{ pathname: '/chat-demo', params: { conversationID: 'C2Cservice' } }],
  ]);
});

const COMPANY = { kaId: '8', kaCompanyName: '青禾联社', kaCityName: '烟台市' };

// Each row lists texts that must be on the screen. Without a nickname the header says 用户 as long
// as there is an id; with neither, it asks to log in. A company without a name gets a general one,
// and a company without a city is shown by its name alone.
test.each<[AppRole, Partial<UserInfo>, string[]]>([
  ['pilot', NEWCOMER, ['陈默', '飞手账户', '未实名']],
  ['pilot', { realPerson: true, pilotAuditStatus: 3 }, ['未认证飞手']],
  ['pilot', CERTIFIED, ['飞手已认证']],
  ['user', { ...APPLICANT, nickname: '' }, ['用户', '用户账户', '已实名']],
  ['user', COMPANY, ['青禾联社 · 烟台市区域代理']],
  ['user', { ...COMPANY, kaCompanyName: '' }, ['已绑定大客户主体 · 烟台市区域代理']],
  ['user', { ...COMPANY, kaCityName: '' }, ['青禾联社']],
  ['user', { nickname: '', userId: '' }, ['登录 / 注册']],
])('the header of a %s with %j says %j', async (role, person, texts) => {
  await openTab(role, person);
  // Comparing the missing texts with an empty list makes a failure name those that were not found.
  expect(texts.filter((text) => !isShown(text))).toEqual([]);
});

test('shows no company without its id or without names', async () => {
  await openTab('user', { ...COMPANY, kaId: '' });
  expect(isShown(/青禾|代理/)).toBe(false);
});

// The count goes from 210 to 211 on the first return, which proves a new request. On the second
// return both requests fail: the old name and count stay, no toast appears, and the one warning
// comes from the profile, not from the counts.
test('asks anew whenever it comes to the front, and keeps what it shows when that fails', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  await openTab('user', {});
  expect(screen.getByRole('button', { name: '历史浏览 210' })).toBeTruthy();

  jest.mocked(getUserProfile).mockResolvedValue(toUserInfo({ userId: '7', nickname: '新名字' }));
  jest.mocked(fetchPublishMyStats).mockResolvedValue({ ...STATS, viewCount: 211 });
  await leaveAndReturn();
  expect(isShown('新名字')).toBe(true);
  expect(isShown('211')).toBe(true);

  const lost = new Error('lost');
  jest.mocked(getUserProfile).mockRejectedValue(lost);
  jest.mocked(fetchPublishMyStats).mockRejectedValue(lost);
  await leaveAndReturn();
  expect(isShown('新名字')).toBe(true);
  expect(isShown('211')).toBe(true);
  expect(warn.mock.calls).toEqual([['[useProfileUser] refresh failed:', 'Error: lost']]);
  expect(told).not.toHaveBeenCalled();
});

describe('the avatar guide', () => {
  beforeAll(endSplash);

  const isOpen = () => screen.queryByRole('img', { name: /^上传真实头像/ }) !== null;

  test('comes again after 稍后再说, and no more after 立即上传', async () => {
    jest.mocked(checkAvatarGuide).mockResolvedValue(true);
    await openTab('user', {});
    expect(isOpen()).toBe(true);
    // The guide must close even though the server never learns of the dismissal.
    jest.mocked(dismissAvatarGuide).mockRejectedValue(new Error('lost'));
    await press('稍后再说');
    expect(isOpen()).toBe(false);
    expect(dismissAvatarGuide).toHaveBeenCalledTimes(1);

    await leaveAndReturn();
    expect(isOpen()).toBe(true);
    opened.mockClear();
    await press('立即上传头像');
    expect(isOpen()).toBe(false);
    expect(opened.mock.calls).toEqual([
      [{ pathname: '/profile/settings', params: { autoPickAvatar: 'true' } }],
    ]);
    await settle();
    await act(async () => router.back());
    await leaveAndReturn();
    expect(isOpen()).toBe(false);
    // Asked at the opening and at the first return, but not after the upload was chosen, although
    // the mocked answer is still true. The one dismissal is that of 稍后再说; choosing the upload
    // sends none.
    expect(checkAvatarGuide).toHaveBeenCalledTimes(2);
    expect(dismissAvatarGuide).toHaveBeenCalledTimes(1);
  });

  test('stays away from other pages', async () => {
    // The answer is held back until another page is in front, so the guide would have to open over
    // the wrong page.
    const answer = holdNextCall<boolean>(jest.mocked(checkAvatarGuide));
    await openTab('user', {});
    await act(async () => router.push('/elsewhere'));
    await act(async () => answer(true));
    expect(isOpen()).toBe(false);
  });

  test('asks nothing about somebody who is not known', async () => {
    await openTab('user', { nickname: '', userId: '' });
    expect(checkAvatarGuide).not.toHaveBeenCalled();
  });
});
