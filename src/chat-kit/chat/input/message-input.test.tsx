/*
 * Runs the whole composer within a ChatProvider and checks what reaches the message service, what
 * stays in the field and what is quoted. The tests act on the field, on the picker of members and,
 * in place of a message list, on the chat state that TakeState hands out. The two calls that send
 * are replaced before each test and put their payloads into one list, in order. The store outlives
 * a single test, so the conversation and the members are set afresh.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { type MessageModel, StoreName, TUIChatService, TUIStore } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { fakeMessage } from '@/test/fake-message';
import { press, pressText, type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { useChatState } from '../chat-context';
import { ChatProvider } from '../chat-provider';
import type { ChatState } from '../chat-state';
import { MessageInput } from './message-input';

const PLACEHOLDER = '请输入消息';
const field = () => screen.getByLabelText<HTMLTextAreaElement>(PLACEHOLDER);
const write = (text: string) => type(PLACEHOLDER, text);
const pressReturn = () => fireEvent.keyDown(field(), { key: 'Enter' });
const getQuoted = () => TUIStore.getData(StoreName.CHAT, 'quoteMessage')?.message?.ID;

const sent: unknown[] = [];
let chat: ChatState;

/**
 * Draws nothing. It catches the state that the provider holds, so chat can be used only after open
 * has rendered.
 */
function TakeState() {
  chat = useChatState();
  return null;
}

/**
 * The type decides whether an "@" asks for a member: only a group does.
 */
function open(type: 'C2C' | 'GROUP' = 'C2C') {
  TUIStore.update(StoreName.CONV, 'currentConversation', fakeConversation('1', { type }));
  return render(
    <SafeArea>
      <ChatProvider>
        <TakeState />
        <MessageInput />
      </ChatProvider>
    </SafeArea>,
  );
}

/**
 * The changes come last and so can override the rest. With an empty nick the quote shows the
 * sender as "bob".
 */
const message = (ID: string, text: string, changes: object = {}) =>
  fakeMessage({ ID, payload: { text }, from: 'bob', nick: '', ...changes });

/**
 * The first call fills the store's quote, which the panel shows. The second only makes the
 * composer take the focus.
 */
const quote = (quoted: MessageModel) =>
  act(async () => {
    quoted.quoteMessage();
    chat.value.setActionsMessageModel({ quote: quoted });
  });

beforeEach(() => {
  selectChinese();
  TUIStore.update(
    StoreName.GRP,
    'currentGroupMemberList',
    ['Bob', 'Carol'].map((nick) => ({
      userID: nick.toLowerCase(),
      nick,
      avatar: '',
      role: 'member',
    })),
  );
  // The list is shared by the tests, so what an earlier one sent has to go first.
  sent.length = 0;
  for (const name of ['sendTextMessage', 'sendTextAtMessage'] as const) {
    jest.spyOn(TUIChatService, name).mockImplementation(async ({ payload }) => {
      sent.push(payload);
    });
  }
});

// Return on an empty field, at the start and again after each text, must send nothing. Two spaces
// aren't empty and do go out, and a name that belongs to no emoji keeps its brackets.
test('sends each text once and as it was written, with the keys of its emoji', () => {
  open();
  pressReturn();
  for (const text of [' 好[微笑][未知] ', '  ']) {
    write(text);
    pressReturn();
    pressReturn();
    expect(field().value).toBe('');
  }
  expect(sent).toEqual([{ text: ' 好[smile][未知] ' }, { text: '  ' }]);
});

// Either sign is enough to tell that the key belongs to the composition: isComposing, or the key
// code 229.
test('the return key that ends a composition sends nothing', () => {
  open();
  write('nihao');
  fireEvent.keyDown(field(), { key: 'Enter', isComposing: true });
  fireEvent.keyDown(field(), { key: 'Enter', keyCode: 229 });
  expect([field().value, sent]).toEqual(['nihao', []]);
});

test('a group is told whom its text names when it is sent', async () => {
  open('GROUP');
  // An "@" typed at the end opens the picker. What is confirmed there comes back into the field
  // with a space behind each name.
  const mention = async (...names: string[]) => {
    write(`${field().value}@`);
    for (const name of names) await pressText(name);
    await pressText('确定');
  };
  const erase = () => write(field().value.slice(0, -1));

  await mention('Bob');
  await mention('Carol');
  await mention('Bob');
  expect(field().value).toBe('@Bob @Carol @Bob ');
  pressReturn();

  await mention('@所有人', 'Bob');
  await mention('Carol');
  erase();
  write(field().value.replace('@所有人 ', ''));
  expect(field().value).toBe('@Bob');
  pressReturn();

  // Bob is still among the mentions when the recalled text replaces his name, but that text
  // doesn't name him, so it goes out plain.
  await mention('Bob');
  const recall = message('2', '八点到', { isRevoked: true });
  await act(async () => chat.value.setActionsMessageModel({ recall }));
  pressReturn();

  await mention('Bob');
  write('');
  write('@Bob');
  pressReturn();
  expect(sent).toEqual([
    { text: '@Bob @Carol @Bob ', atUserList: ['bob', 'carol'] },
    { text: '@Bob', atUserList: ['bob'] },
    { text: '八点到' },
    { text: '@Bob' },
  ]);
});

// Both edits shorten the text to "问几点到", by more than the browser deleted. The caret must go to 1,
// where the mention began, and neither stay at 5 or 2 nor jump to the end.
test.each([
  ['behind it', '问@Bob几点到', 5],
  ['within it', '问@ob 几点到', 2],
])('a mention that is deleted from %s leaves the caret there', async (_, value, caret) => {
  open('GROUP');
  await act(async () => {
    chat.value.setMentions([{ text: '@Bob', userID: 'bob' }]);
    chat.value.setMentionText('问@Bob 几点到');
  });
  const target = { value, selectionStart: caret, selectionEnd: caret };
  await act(async () => void fireEvent.change(field(), { target }));
  expect([field().value, field().selectionStart]).toEqual(['问几点到', 1]);
});

test('an "@" asks for nobody in a chat of two', () => {
  open();
  write('@');
  expect([field().value, chat.value.mentionText]).toEqual(['@', '']);
});

test('a quote shows until it is cleared, recalled or left behind', async () => {
  const quoted = message('1', '几点到[smile]');
  const { unmount } = open();
  const isShown = () => screen.queryByText('bob: 几点到[微笑]') !== null;

  await quote(quoted);
  expect([isShown(), getQuoted()]).toEqual([true, '1']);
  await press('取消引用');
  expect([isShown(), getQuoted()]).toEqual([false, undefined]);

  await quote(quoted);
  // The composer looks the quoted message up by its ID, so another object with the same ID is
  // enough to end the quote.
  const recalled = message('1', '', { isRevoked: true });
  await act(async () =>
    TUIStore.update(StoreName.CHAT, 'knownMessages', new Map([['1', recalled]])),
  );
  expect([isShown(), getQuoted()]).toEqual([false, undefined]);

  // This quote is still standing when the composer goes, so only the cleanup on unmounting can
  // empty the store.
  await quote(message('2', '还来吗'));
  unmount();
  expect(getQuoted()).toBeUndefined();
});

test('a recalled text comes back in place of the typed one, and answers nothing', async () => {
  open();
  await quote(message('1', '几点到'));
  write('马上');
  const recall = message('2', '八点[smile]到', { isRevoked: true });
  await act(async () => chat.value.setActionsMessageModel({ recall }));
  expect([field().value, getQuoted()]).toEqual(['八点[微笑]到', undefined]);
  expect(document.activeElement).toBe(field());
});
