import { act, fireEvent, render, screen } from '@testing-library/react';
import { selectChinese } from '@/chat-kit/core/select-chinese';
import { type MessageModel, StoreName, TUIChatService, TUIStore } from '@/platform/im';
import { fakeConversation } from '@/test/fake-conversation';
import { fakeMessage } from '@/test/fake-message';
import { press, type } from '@/test/press';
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

function TakeState() {
  chat = useChatState();
  return null;
}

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

const message = (ID: string, text: string, changes: object = {}) =>
  fakeMessage({ ID, payload: { text }, from: 'bob', nick: '', ...changes });

const quote = (quoted: MessageModel) =>
  act(async () => {
    quoted.quoteMessage();
    chat.value.setActionsMessageModel({ quote: quoted });
  });

beforeEach(() => {
  selectChinese();
  sent.length = 0;
  for (const name of ['sendTextMessage', 'sendTextAtMessage'] as const) {
    jest.spyOn(TUIChatService, name).mockImplementation(async ({ payload }) => {
      sent.push(payload);
    });
  }
});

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

test('the return key that ends a composition sends nothing', () => {
  open();
  write('nihao');
  fireEvent.keyDown(field(), { key: 'Enter', isComposing: true });
  fireEvent.keyDown(field(), { key: 'Enter', keyCode: 229 });
  expect([field().value, sent]).toEqual(['nihao', []]);
});

test('a group is told whom its text mentions, unless the mention is gone', async () => {
  open('GROUP');
  const mention = async () => {
    const asked = chat.value.mentionAsked;
    write('@');
    expect(chat.value.mentionAsked).toBe(asked + 1);
    await act(async () => {
      chat.value.setMentionText('@Bob ');
      chat.value.setMentionUserList(['bob']);
    });
    expect(field().value).toBe('@Bob ');
  };
  await mention();
  write('@Bob 到了');
  pressReturn();
  await mention();
  write('到了');
  pressReturn();
  expect(sent).toEqual([{ text: '@Bob 到了', atUserList: ['bob'] }, { text: '到了' }]);
  expect(chat.value).toMatchObject({ mentionText: '', mentionUserList: [] });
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
  const recalled = message('1', '', { isRevoked: true });
  await act(async () =>
    TUIStore.update(StoreName.CHAT, 'knownMessages', new Map([['1', recalled]])),
  );
  expect([isShown(), getQuoted()]).toEqual([false, undefined]);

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
