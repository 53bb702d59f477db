/*
 * Runs the message screen inside a real router and the real chat store, with the login and the
 * analytics mocked. Each test sets the login state first, opens a route, and then reads the
 * outcome from the visible texts, the toasts, the recorded events and two store values: which
 * conversation is open and whether it is being marked as read. Those two are mostly compared as a
 * pair, since marking must not be on for a conversation the screen hasn't opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { resetPrivacyConsent, setCurrentRole, setPrivacyConsented } from '@/core/storage';
import { registerToastHandler, type ToastMessage } from '@/core/toast';
import {
  type ConversationRecord,
  StoreName,
  TUIConversationService,
  TUIStore,
  toConversationModel,
} from '@/platform/im';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import {
  getIMLoginUserId,
  initIMAutoLogin,
  isIMLoggedIn,
  persistImInfo,
  watchIMLogin,
} from '@/services/im-login';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { MessageScreen } from './message-screen';

// The rest of the module stays real, as persistImInfo is needed below. watchIMLogin has to return
// a function even here, because useSyncExternalStore calls it to unsubscribe.
jest.mock('@/services/im-login', () => ({
  ...jest.requireActual('@/services/im-login'),
  getIMLoginUserId: jest.fn(),
  initIMAutoLogin: jest.fn(),
  isIMLoggedIn: jest.fn(),
  watchIMLogin: jest.fn(() => () => {}),
}));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const login = jest.mocked(initIMAutoLogin);
const toasts: Partial<ToastMessage>[] = [];
/**
 * Takes queryByText, which gives null for a missing text, so that absence can be compared as a
 * plain false.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

/**
 * The details of the calls for one event, in the order they were made.
 */
const events = (name: string) =>
  jest
    .mocked(trackEventData)
    .mock.calls.filter(([event]) => event === name)
    .map(([, details]) => details);

const openedID = () => TUIStore.getData(StoreName.CONV, 'currentConversationID');
const isMarking = () => TUIStore.getData(StoreName.APP, 'enableAutoMessageRead');

const conversation = (peer: string, unreadCount = 0) =>
  toConversationModel({
    conversationID: `C2C${peer}`,
    type: 'C2C',
    unreadCount,
    markList: [],
    groupAtInfoList: [],
    userProfile: { userID: peer, nick: peer, avatar: '' },
  } as Partial<ConversationRecord> as ConversationRecord);

/**
 * Both chat routes draw the same screen, and the conversationID in the address decides between
 * list and chat. The page "other" draws nothing: it takes the front while the screen below stays
 * mounted and keeps its state.
 */
const open = (location: string) =>
  act(async () =>
    openRoutes(location, {
      './_layout.tsx': Stack,
      './message.tsx': MessageScreen,
      './chat-demo.tsx': MessageScreen,
      './other.tsx': () => null,
    }),
  );

/**
 * Both answers have to change together. With null as the user, enterOwnChat sees no earlier login
 * to join and tries just once, which the expected call counts rely on. "me" is the id that
 * beforeEach persists, so it passes as the role's own account.
 */
function setLoggedIn(isIn: boolean) {
  jest.mocked(isIMLoggedIn).mockReturnValue(isIn);
  jest.mocked(getIMLoginUserId).mockReturnValue(isIn ? 'me' : null);
}

beforeEach(async () => {
  // Clears the recorded calls but keeps implementations, so a login result set in one test is
  // still there in the next.
  jest.clearAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title, message }) => toasts.push({ title, message }));
  setPrivacyConsented();
  setCurrentRole('user');
  persistImInfo('user', { userSig: 's', userId: 'me', sdkAppId: 1, expireTime: 600 });
  setLoggedIn(true);
  // Leaves a conversation open from before, so a test can tell "nothing was switched" from
  // "nothing is open".
  await TUIConversationService.switchConversation('C2C周岚');
  TUIStore.update(StoreName.CONV, 'conversationList', [
    conversation('陈默', 2),
    conversation('周岚'),
  ]);
});

// The last column is the number of login attempts. Without consent the state starts as failed and
// no attempt is made, so 0; a refusal and an exception each end one attempt, so 1. The preparation
// runs inside the test because beforeEach gives consent.
test.each([
  ['without consent', () => resetPrivacyConsent(), '请先同意隐私政策', 0],
  ['when the login is refused', () => login.mockResolvedValue(false), '登录失败', 1],
  ['when the login fails', () => login.mockRejectedValue(new Error('broken')), '登录失败', 1],
])('%s the screen says so and stays', async (_, prepare, title, logins) => {
  // enterChat logs the exception it catches, which would otherwise clutter the output.
  const logged = jest.spyOn(console, 'error').mockReturnValue();
  setLoggedIn(false);
  prepare();
  await open('/chat-demo?conversationID=C2C陈默');
  expect(toasts).toMatchObject([{ title }]);
  expect(isShown('IM 未登录，请登录后重试')).toBe(true);
  expect(login).toHaveBeenCalledTimes(logins);
  // Until the login is done the screen passes null as its view, so the earlier conversation stays
  // open and unmarked.
  expect([openedID(), isMarking()]).toEqual(['C2C周岚', false]);
  logged.mockRestore();
});

// With "itself" the wanted conversation is open from the start, so only the missing login can hold
// the marking back. With "another one" the marking also has to wait for the switch.
test.each([
  ['another one', '陈默'],
  ['itself', '周岚'],
])('after %s a chat waits for the login, and counts as read once it is open', async (_, peer) => {
  setLoggedIn(false);
  const finish = holdNextCall(login);
  await open(`/chat-demo?conversationID=C2C${peer}`);
  expect(isShown('正在连接聊天服务...')).toBe(true);
  expect([openedID(), isMarking()]).toEqual(['C2C周岚', false]);

  const marked: unknown[] = [];
  const watcher = {
    // Notes which conversation is open at the moment marking goes on. Marking before the switch
    // would put the earlier id into the list, which a look at the final state would miss.
    enableAutoMessageRead: (isOn?: boolean) => void (isOn && marked.push(openedID())),
  };
  TUIStore.watch(StoreName.APP, watcher);
  setLoggedIn(true);
  await act(async () => finish(true));
  TUIStore.unwatch(StoreName.APP, watcher);
  expect(isShown(peer)).toBe(true);
  expect(marked).toEqual([`C2C${peer}`]);
});

// This screen has never been in the chat, so leaving it doesn't start a new try. On return the
// login reads as done, the state goes from failed to running, and enterOwnChat finds itself in
// without a second login call.
test('a list that found no way into the chat shows once another screen has', async () => {
  setLoggedIn(false);
  login.mockResolvedValue(false);
  await open('/message');
  await act(async () => router.push('/other'));
  setLoggedIn(true);
  await act(async () => router.back());
  expect([isShown('陈默'), isShown('IM 未登录，请登录后重试')]).toEqual([true, false]);
  expect(login).toHaveBeenCalledTimes(1);
});

test('a list in front that found no way into the chat shows as soon as the app has', async () => {
  setLoggedIn(false);
  login.mockResolvedValue(false);
  await open('/message');
  expect(isShown('IM 未登录，请登录后重试')).toBe(true);
  setLoggedIn(true);
  await act(async () => {
    // The mocked watchIMLogin never reports by itself, so the test calls the listeners it was
    // given. They read the login again, which is why setLoggedIn comes before.
    for (const [tell] of jest.mocked(watchIMLogin).mock.calls) tell();
  });
  expect([isShown('陈默'), isShown('IM 未登录，请登录后重试')]).toEqual([true, false]);
});

test("a list never shows the other role's conversations, and comes back with its own", async () => {
  // Account and list change within one act, as a change of role brings both.
  const takeOver = (accountID: string, peer: string) =>
    act(async () => {
      TUIStore.update(StoreName.USER, 'accountID', accountID);
      TUIStore.update(StoreName.CONV, 'conversationList', [conversation(peer)]);
    });
  await takeOver('me', '陈默');
  await open('/message');
  await act(async () => router.push('/other'));
  await takeOver('the other role', '孟晓禾');
  setLoggedIn(false);
  // The first round comes back without a network and ends in failure, the second gets in. In both,
  // neither list may show while the login is held.
  for (const isOnline of [false, true]) {
    const finish = holdNextCall(login);
    await act(async () => router.back());
    expect(['孟晓禾', '陈默', '正在连接聊天服务...'].map(isShown)).toEqual([false, false, true]);
    // Has to come before finish: the screen remembers the account it finds when the login ends,
    // and a later change would count as another takeover.
    if (isOnline) await takeOver('me', '陈默');
    setLoggedIn(isOnline);
    await act(async () => finish(isOnline));
    expect([isShown('陈默'), isShown('IM 未登录，请登录后重试')]).toEqual([isOnline, !isOnline]);
    // Leaving the front turns the failed state back into running, so the next return tries again.
    if (!isOnline) await act(async () => router.push('/other'));
  }
});

test('the chat in front has its own conversation open, and two presses open one chat', async () => {
  await open('/message');
  // The list has closed the conversation that beforeEach opened, hence the empty id.
  expect([openedID(), isMarking()]).toEqual(['', false]);
  // Both presses fall into one act, so the second comes before the first one's chat is on screen.
  // The first one wins.
  await act(async () => {
    for (const peer of ['陈默', '周岚']) fireEvent.click(screen.getByText(peer));
    // The list opens the conversation of each press a moment later.
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
  expect([openedID(), isMarking()]).toEqual(['C2C陈默', true]);
  expect(events(AnalyticsEvent.ChatOpen)).toEqual([{ biz_id: 'C2C陈默', scene: 'list' }]);

  await act(async () => router.push('/chat-demo?conversationID=C2C周岚'));
  expect([openedID(), isMarking()]).toEqual(['C2C周岚', true]);
  await press('返回');
  // The lower chat stayed mounted, yet the service has one open conversation for all screens, so
  // it has to open its own again on return.
  expect([openedID(), isMarking()]).toEqual(['C2C陈默', true]);
  await press('返回');
  expect(isMarking()).toBe(false);
  // Two steps back lead to the start, so the second press added no page.
  expect(router.canGoBack()).toBe(false);
  // The browser follows later, which would open the next test's page anew.
  await waitFor(() => expect(window.location.pathname).toBe('/message'));
});

test('a link to the list shows it in place of the chat in front, with a way back', async () => {
  await open('/message');
  await act(async () => router.push('/chat-demo?conversationID=C2C陈默'));
  // Without a conversationID the same route shows the list, and the list page below remains to go
  // back to.
  await act(async () => router.dismissTo('/chat-demo'));
  expect(screen.getByRole('heading', { name: '消息中心' })).toBeTruthy();
  await press('返回');
  expect(router.canGoBack()).toBe(false);
  await waitFor(() => expect(window.location.pathname).toBe('/message'));
});

test('reports what is unread while it is in front', async () => {
  const reported = () =>
    events(AnalyticsEvent.HomeNotificationInteraction).map((details) => details.unread_count);
  const receive = (unread: number) =>
    act(async () =>
      TUIStore.update(StoreName.CONV, 'conversationList', [conversation('陈默', unread)]),
    );
  await open('/message');
  // Drops the report made on opening, so that only later ones count.
  jest.mocked(trackEventData).mockClear();
  await receive(3);
  await act(async () => router.push('/other'));
  await receive(4);
  // The 4 arrived while another page was in front, where the screen doesn't watch the store. It is
  // reported on return, when watching begins anew.
  expect(reported()).toEqual(['3']);
  await act(async () => router.back());
  expect(reported()).toEqual(['3', '4']);
});
