/*
 * Feeds `usePageBridge` the texts that a page would send, and reads what would arrive there.
 * `send` renders the hook, passes the texts to `receive` and runs each script that comes back
 * against an event target, so the escaping is tested along with the content. `ask` wraps a message
 * in the channel that the bridge listens to. Effects show in mocks shared by all tests, which are
 * cleared before each test but not between two sends within one.
 */
import { act, renderHook } from '@testing-library/react';
import { router } from 'expo-router';
import { toast } from '@/core/toast';
import type { BridgeHandlers } from '@/features/web-links/bridge/bridge-handlers';
import { openInAppBrowser } from '@/platform/in-app-browser';
import type { PageNotice } from '@/platform/web-view';
import { usePageBridge } from './use-page-bridge';

/**
 * The name must begin with "mock": jest lifts the factories below above the other code, and lets
 * them refer only to outer variables named so.
 */
const mockIsFocused = jest.fn(() => true);
jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useNavigation: () => ({ isFocused: mockIsFocused }),
}));
jest.mock('@/platform/in-app-browser', () => ({ openInAppBrowser: jest.fn() }));

const setTitle = jest.fn();
const close = jest.fn();
const info = jest.spyOn(toast, 'info').mockImplementation();
const open = jest.mocked(openInAppBrowser);
const push = jest.mocked(router.push);

// Clears the calls but keeps the implementations, so `isFocused` goes on answering true and
// `toast.info` stays silent.
beforeEach(() => jest.clearAllMocks());

/** Sends the texts from a page, and gives the answers that arrive there. */
async function send(texts: string | string[], bridgeHandlers?: BridgeHandlers) {
  const answers: unknown[] = [];
  const tell = ({ script, event, detail }: PageNotice, origin: string) => {
    expect(origin).toBe('https://page.test');
    const page = new EventTarget();
    page.addEventListener(event, (it) => answers.push((it as CustomEvent).detail));
    // The parameter hides the global `window`, so the script's event lands on `page`. `eval` gives
    // the value of the script's last statement, which has to be true.
    expect(new Function('window', `return eval(${JSON.stringify(script)})`)(page)).toBe(true);
    // The browser sends this in place of the script.
    expect(detail).toStrictEqual(answers.at(-1));
  };
  const page = { current: { tell } };
  const bridge = {
    page,
    role: 'user',
    sharesContext: false,
    setTitle,
    close,
    bridgeHandlers,
  } as const;
  const { result } = renderHook(() => usePageBridge(bridge));
  await act(async () => {
    // All texts go to one hook, so what the first one does can hold back the next.
    for (const text of [texts].flat()) result.current.receive(text, 'https://page.test/a');
  });
  return answers;
}

const ask = (message: object, handlers?: BridgeHandlers) =>
  send(JSON.stringify({ channel: 'HYYT', ...message }), handlers);

test.each([
  [{ action: 'close' }, close, []],
  [{ action: 'setTitle', payload: ' 订单 ' }, setTitle, ['订单']],
  [{ action: 'toast', payload: '好' }, info, ['好']],
  [{ action: 'toast', payload: { message: '好' } }, info, ['好']],
  [{ action: 'openExternal', payload: 'https://a.test' }, open, ['https://a.test']],
  [{ action: 'openExternal', payload: { url: 'https://a.test' } }, open, ['https://a.test']],
])('%j does its work, and answers only when asked to', async (message, effect, values) => {
  expect(await ask(message)).toEqual([]);
  expect(effect).toHaveBeenLastCalledWith(...values);
  const { action } = message;
  // Strict equality also refuses a `payload` or `error` key that is there but undefined.
  expect(await ask({ ...message, requestId: 'a' })).toStrictEqual([
    { channel: 'HYYT', action, requestId: 'a' },
  ]);
  // One call for each of the two asks: wanting an answer doesn't run the work twice.
  expect(effect).toHaveBeenCalledTimes(2);
});

test('payloads that say nothing have no effect, but an answer', async () => {
  for (const message of [
    { action: 'setTitle', payload: '  ' },
    { action: 'toast', payload: { message: 5 } },
    { action: 'openExternal', payload: '' },
    { action: 'openExternal' },
  ]) {
    expect(await ask({ ...message, requestId: 1 })).toHaveLength(1);
  }
  for (const effect of [setTitle, info, open]) expect(effect).not.toHaveBeenCalled();
});

test('failures come back as texts, with the request id as it was sent', async () => {
  // Has quotes, a line separator and a closing tag, which would break the script if the id were
  // pasted in unescaped.
  const requestId = `7"});alert(1)//\u2028</script>`;
  const handlers: BridgeHandlers = {
    fail: () => Promise.reject(new Error('')),
    throwText: () => {
      throw 'plain';
    },
    giveNoJson: () => 1n,
  };
  // Every plain object inherits `constructor`, so a bare lookup would find a function there; it
  // has to count as unknown. The `1n` handler itself succeeds, and fails only when its result is
  // turned into JSON.
  const failures = [
    ['fly', 'Unknown action: fly'],
    ['constructor', 'Unknown action: constructor'],
    ['fail', ''],
    ['throwText', 'Bridge handler failed'],
    ['giveNoJson', 'Do not know how to serialize a BigInt'],
  ];
  for (const [action, error] of failures) {
    expect(await ask({ action, requestId }, handlers)).toEqual([
      { channel: 'HYYT', action, requestId, error },
    ]);
  }
  expect(await ask({ action: 'fly', requestId: 7 })).toMatchObject([{ requestId: 7 }]);
  // 0 counts as no request id, while the 7 above comes back as a number.
  expect(await ask({ action: 'fly', requestId: 0 })).toEqual([]);
  expect(await ask({ action: 'fly', requestId: '' })).toEqual([]);
});

test('a screen can put its own action in the place of a built-in one', async () => {
  const ownToast = jest.fn((payload: unknown) => ({ payload }));
  // What the handler returns becomes the answer's payload, here an object that has a `payload` of
  // its own.
  expect(await ask({ action: 'toast', payload: '好', requestId: 1 }, { toast: ownToast })).toEqual([
    { channel: 'HYYT', action: 'toast', requestId: 1, payload: { payload: '好' } },
  ]);
  expect(info).not.toHaveBeenCalled();
});

test.each([
  ['{"type":"OPEN_CHAT","conversationID":"C2C1","data":"C2C2"}', 'C2C1'],
  ['{"type":"OPEN_CHAT","data":"C2C2"}', 'C2C2'],
  ['{"type":"OPEN_CHAT","data":{"conversationID":"GROUP3"}}', 'GROUP3'],
  ['{"type":"OPEN_CHAT","data":{}}', undefined],
  ['{"type":"open_chat","data":"C2C2"}', undefined],
  ['{"channel":"hyyt","action":"close"}', undefined],
  ['{"channel":"HYYT","action":""}', undefined],
  ['OPEN_CHAT', undefined],
  ['null', undefined],
])('%s opens the chat %s', async (text, conversationID) => {
  // Chat requests get no answer. Case matters, and `conversationID` goes before `data`: the first
  // row has both and opens C2C1.
  expect(await send(text)).toEqual([]);
  const expected = conversationID ? [[{ pathname: '/chat-demo', params: { conversationID } }]] : [];
  expect(push.mock.calls).toEqual(expected);
  expect(close).not.toHaveBeenCalled();
});

test('a page leaves its screen once, and only while it is in front', async () => {
  const openChat = '{"type":"OPEN_CHAT","data":"C2C1"}';
  const closePage = '{"channel":"HYYT","action":"close"}';
  // The first chat uses up the one departure, so neither the second chat nor the close gets
  // through.
  await send([openChat, openChat, closePage]);
  expect(push).toHaveBeenCalledTimes(1);
  // One false for each of the two texts that follow.
  mockIsFocused.mockReturnValueOnce(false).mockReturnValueOnce(false);
  await send([openChat, closePage]);
  // Nothing was cleared since the first send, so a count that is still 1 means the covered page
  // added no push.
  expect(push).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();
});
