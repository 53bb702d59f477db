import { act, fireEvent, render, screen } from '@testing-library/react';
import { useEffect } from 'react';
import { registerToastHandler } from '@/core/toast';
import { StoreName, TUIStore } from '@/platform/im';
import { fakeMessage } from '@/test/fake-message';
import { selectChinese } from '../../core/select-chinese';
import { useChatContext } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import { MessageQuote } from './message-quote';
import { getReplyRecord } from './reply-record';

selectChinese();

/**
 * Takes the raw string, not an object, so that cases can also pass data that isn't valid JSON or
 * has the wrong shape.
 */
const replyWith = (cloudCustomData: string) => fakeMessage({ ID: 'reply', cloudCustomData });

const scrollToIndex = jest.fn();
const toasts: unknown[] = [];
/**
 * Overwritten at each draw of `List`, so it holds the highlighted ID of the chat drawn last.
 */
let flashing = '';

function List() {
  flashing = useChatContext((chat) => chat.hightedMessageID);
  const setMessageListRef = useChatContext((chat) => chat.setMessageListRef);
  useEffect(() => setMessageListRef({ scrollToIndex }), [setMessageListRef]);
  return null;
}

/**
 * Without `changes` the original is unknown to the store. With them it stands behind `before`, at
 * index 1, so a jump that always went to the first row would fail.
 */
function putOriginal(changes?: object) {
  const before = fakeMessage({ ID: 'before' });
  const known = changes
    ? [before, fakeMessage({ ID: 'original', nick: '老许', ...changes })]
    : [before];
  // A deleted message stays known and leaves just the list below, so the box can still learn of
  // its deletion.
  TUIStore.update(StoreName.CHAT, 'knownMessages', new Map(known.map((one) => [one.ID, one])));
  TUIStore.update(
    StoreName.CHAT,
    'messageList',
    known.filter(({ isDeleted }) => !isDeleted),
  );
}

/**
 * The case's fields come last and override the defaults. `JSON.stringify` drops a field that is
 * undefined, which is how a reply without `messageAuthor` is made.
 */
function drawReply(messageReply: object) {
  const message = replyWith(
    JSON.stringify({
      messageReply: { messageID: 'original', messageAuthor: '老许', ...messageReply },
    }),
  );
  // `List` has to share the provider with the quote: the jump reads the list's ref from the chat
  // state.
  render(
    <ChatProvider>
      <List />
      <MessageQuote isJoinedMessage={false} message={message} />
    </ChatProvider>,
  );
}

/** The name of the box is what it says, with or without a space between its parts. */
const pressBox = (words: string) => {
  const name = (name: string) => name.replace(': ', ':') === words;
  const box = screen.getByRole('button', { name });
  return act(async () => void fireEvent.click(box));
};

beforeEach(() => {
  scrollToIndex.mockClear();
  // Emptied in place, since the array is a constant that the handler and the tests share.
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

const TEXT = { type: 'text', payload: { text: '到了[smile]' } };
const IMAGE = { type: 'image', payload: { url: 'https://pictures.test/1.png' } };
const VIDEO = { type: 'video', payload: {} };
const FILE = { type: 'file', payload: { name: '图纸.pdf' } };

// The original is in the list here, so a press jumps even where the summary is empty. The words
// come from the original, not from the reply: the reply says 到, the box 到了[微笑]. Type 77 has no
// entry among the quoted types, and 'constructor' is no number and becomes 0, so both leave just
// the author.
test.each<[string, object, object, string]>([
  ['a text', { messageType: 1, messageText: '到' }, TEXT, '老许:到了[微笑]'],
  ['a picture', { messageType: 3 }, IMAGE, '老许:[图片]'],
  ['a video', { messageType: 5 }, VIDEO, '老许:[视频]'],
  ['a file', { messageType: 6 }, FILE, '老许:图纸.pdf'],
  ['a voice message', { messageType: 4 }, { type: 'audio' }, '老许:[语音]'],
  ['a big emoji', { messageType: 8 }, { type: 'face' }, '老许:[动画表情]'],
  ['a kind that there is not', { messageType: 77 }, TEXT, '老许:'],
  ['a kind that is no number', { messageType: 'constructor' }, TEXT, '老许:'],
  ['a kind that it is not of', { messageType: 3 }, TEXT, '老许:'],
  ['a text that is none', { messageType: 1 }, { payload: { text: { length: 9 } } }, '老许:'],
])('a press on %s leads there', async (_name, reply, original, words) => {
  putOriginal(original);
  drawReply(reply);
  await pressBox(words);
  expect(scrollToIndex.mock.calls).toEqual([[{ index: 1, viewPosition: 0.5, animated: true }]]);
  expect([flashing, toasts]).toEqual(['original', []]);
});

// An original that is unknown, recalled or deleted can't be jumped to. The ID `{}` becomes an
// empty string and so misses the picture that the store does hold. Recall is looked at before
// deletion, so a message that is both reads as recalled, without its author.
test.each<[string, object, object | undefined, string]>([
  ['a text', { messageType: 1, messageText: '到[smile]' }, undefined, '老许:到[微笑]'],
  ['no text', { messageType: 1, messageText: 7 }, undefined, '老许:'],
  ['a picture', { messageType: 3 }, undefined, '老许:[图片]'],
  ['a video', { messageType: 5 }, undefined, '老许:[视频]'],
  ['a file', { messageType: 6 }, undefined, '老许:[文件]'],
  ['a place', { messageType: 7 }, undefined, '老许:[地理位置]'],
  ['an id that is none', { messageType: 3, messageID: {} }, IMAGE, '老许:[图片]'],
  ['one of another program', { messageType: 3, messageAuthor: undefined }, undefined, '[图片]'],
  ['a recalled one', { messageType: 1 }, { ...TEXT, isRevoked: true }, '引用内容已撤回'],
  ['an older recalled one', { messageType: 1, isRevoked: true }, undefined, '引用内容已撤回'],
  ['a deleted one', { messageType: 1 }, { ...TEXT, isDeleted: true }, '老许:引用内容已删除'],
  ['one long deleted', { messageType: 3, isDeleted: true }, undefined, '老许:引用内容已删除'],
  [
    'one that is both',
    { messageType: 1 },
    { ...TEXT, isDeleted: true, isRevoked: true },
    '引用内容已撤回',
  ],
])('%s that is not there is told, and a press says so', async (_name, reply, original, words) => {
  putOriginal(original);
  drawReply(reply);
  await pressBox(words);
  expect(toasts).toEqual(['无法定位到原消息']);
  expect([scrollToIndex.mock.calls, flashing]).toEqual([[], '']);
});

test('the box follows the quoted message by itself', async () => {
  putOriginal(TEXT);
  drawReply({ messageType: 1 });
  // Changes the store alone. The reply gets no new props, so the new name can appear only through
  // the box's own subscription.
  await act(async () => putOriginal({ ...TEXT, nick: '老许（东门）', version: 2 }));
  expect(screen.getByRole('button').textContent).toBe('老许（东门）: 到了[微笑]');
  await act(async () => putOriginal({ ...TEXT, isRevoked: true }));
  expect(screen.getByRole('button').textContent).toBe('引用内容已撤回');
});

// The first four have no object under `messageReply`; the others put a value of the wrong kind
// there. `[{}]` matters because `typeof` calls an array an object too.
test.each([
  '',
  'null',
  '7',
  '{"messageReply":null}',
  ...['"text"', '7', 'true', '[{}]'].map(asReply),
])('a message with %s is no reply', (data) =>
  expect(getReplyRecord(replyWith(data))).toBeUndefined(),
);

/**
 * Takes JSON source, so a text needs its own quotes. The table above can call it because function
 * declarations are hoisted.
 */
function asReply(value: string) {
  return `{"messageReply":${value}}`;
}
