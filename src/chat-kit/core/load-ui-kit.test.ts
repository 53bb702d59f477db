/**
 * Starts the kit as if in a new process, once before anybody has logged in and once after, and
 * reads which users reached the engine. The engine's login is a spy that fails, so the tests also
 * show that one failure doesn't keep the next login from being tried.
 */
const LOGIN = { SDKAppID: 14, userID: 'pilot_2', userSig: 'signed' };
const NOBODY = { SDKAppID: 0, userID: '', userSig: '' };

/** The kit as a new process finds it, where `who` is logged in to the chat service. */
function startProcess(who: typeof LOGIN) {
  // `isLoaded` and the `UIKitInit` instance live in their modules; without the reset the second
  // test's `loadUIKit` would do nothing.
  jest.resetModules();
  // Required after the reset, so that the spies sit on the same copy that the kit loads.
  const im = require('@/platform/im') as typeof import('@/platform/im');
  const { chat } = im.TUILogin.getContext();
  const getContext = jest.spyOn(im.TUILogin, 'getContext').mockReturnValue({ chat, ...who });
  const engineLogin = jest
    .spyOn(im.TUIChatEngine, 'login')
    .mockRejectedValue(new Error('The relay is out of reach'));
  const { loadUIKit } = require('./load-ui-kit') as typeof import('./load-ui-kit');
  return {
    im,
    loadUIKit,
    logIn(next: typeof LOGIN) {
      // Comes before the event, since the kit reads the context when it is notified.
      getContext.mockReturnValue({ chat, ...next });
      im.TUICore.notifyEvent('loginStateChanged', 'userLoginSuccess');
    },
    engineUsers: () => engineLogin.mock.calls.map(([context]) => context.userID),
  };
}

test('the engine follows each login that comes after the kit, once', () => {
  const { im, loadUIKit, logIn, engineUsers } = startProcess(NOBODY);
  loadUIKit();
  loadUIKit();
  expect(engineUsers()).toEqual([]);
  logIn(LOGIN);
  logIn({ ...LOGIN, userID: 'user_1' });
  expect(engineUsers()).toEqual(['pilot_2', 'user_1']);
  expect(
    ['Chat.SEND', 'Common.CANCEL', 'ChatSetting.NO_NOTICE'].map(im.TUITranslateService.t),
  ).toEqual(['发送', '取消', '暂无群公告。']);
});

test('a login before the kit reaches the engine when the kit loads', () => {
  const { loadUIKit, engineUsers } = startProcess(LOGIN);
  loadUIKit();
  expect(engineUsers()).toEqual(['pilot_2']);
});
