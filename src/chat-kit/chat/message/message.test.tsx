/*
 * Draws whole message rows, and bubbles on their own, to check what they show and how they answer
 * to presses. Most tests go through draw, which puts a row into a fresh chat state and hands that
 * state back, so a test can read what a press has changed or set a value itself. The message
 * actions are mocked, and their props tell where they would have opened. Timers are faked so that
 * a long press needs no real waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { MessageBody, MessageModel } from '@/platform/im';
import { fakeMessage } from '@/test/fake-message';
import { selectChinese } from '../../core/select-chinese';
import { MessageActions } from '../actions/message-actions';
import { ChatContext } from '../chat-context';
import { ChatState } from '../chat-state';
import { Message } from './message';
import { MessageContent } from './message-content';

// The mock draws nothing but records its props, from which the long press test reads the measured
// position.
jest.mock('../actions/message-actions', () => ({ MessageActions: jest.fn(() => null) }));

selectChinese();
beforeEach(() => {
  jest.useFakeTimers();
  // Calls would otherwise carry over, and a test that expects no actions could see those of the
  // one before.
  jest.mocked(MessageActions).mockClear();
});

/**
 * Built in local time, so the bubble says 10:00 in whatever zone the tests run. Message times are
 * in seconds, hence the division; the month counts from 0, so 4 is May.
 */
const TEN = new Date(2026, 4, 6, 10).getTime() / 1000;
const IMAGE: MessageBody = {
  type: 'image',
  payload: { url: 'https://pictures/field.jpg', width: 40, height: 30 },
};
const VIDEO: MessageBody = {
  type: 'video',
  payload: { url: 'https://videos/flight.mp4', snapshotUrl: 'https://videos/flight.jpg' },
};

/**
 * The changes are spread last, so they can also replace the time, as the run tests do.
 */
const messageAtTen = (changes: object = {}, body?: MessageBody) =>
  fakeMessage({ ...body, time: TEN, ...changes });

function draw(message: MessageModel, nextMessage?: MessageModel) {
  const state = new ChatState();
  const { container } = render(
    <ChatContext value={state}>
      <Message message={message} nextMessage={nextMessage} />
    </ChatContext>,
  );
  return { container, state };
}

// A run allows a gap of up to 300 seconds, so 300 still hides the avatar and 301 shows it. A
// message that was taken back doesn't break the run.
test.each<[string, boolean, Partial<MessageModel>]>([
  ['300 seconds later', false, { time: TEN + 300 }],
  ['301 seconds later', true, { time: TEN + 301 }],
  ['taken back', false, { isRevoked: true }],
  ['from somebody else', true, { from: '许总' }],
])('before a message %s, an avatar shows: %s', (_name, hasAvatar, next) => {
  const { container } = draw(messageAtTen(), messageAtTen({ ID: 'next', ...next }));
  // The message is a plain text, so the avatar is the only image element there can be.
  expect(container.querySelectorAll('img')).toHaveLength(hasAvatar ? 1 : 0);
});

// The marks are the labels of everything with the role img, in document order: first the unseen
// sender, then the icon for sending or for failure. The line for read or unread shows only for own
// messages to a single person, and stays empty while one is on its way.
test.each<[string, Partial<MessageModel>, string, string[]]>([
  ['received', {}, '到了10:00', ['陈默']],
  ['received and read', { isPeerRead: true }, '到了10:00', ['陈默']],
  ['on its way', { flow: 'out', status: 'unSend' }, '到了10:00', ['您', '发送中']],
  ['sent', { flow: 'out' }, '到了10:00未读', ['您']],
  ['read', { flow: 'out', isPeerRead: true }, '到了10:00已读', ['您']],
  ['sent to a group', { flow: 'out', conversationType: 'GROUP' }, '到了10:00', ['您']],
  ['failed', { flow: 'out', status: 'fail' }, '到了10:00', ['您', '发送失败']],
])('a message that is %s says so, and whose it is', (_name, changes, text, marks) => {
  const { container } = draw(messageAtTen(changes));
  expect(container.textContent).toBe(text);
  expect(screen.queryAllByRole('img').map((mark) => mark.getAttribute('aria-label'))).toEqual(
    marks,
  );
});

// An emoji adds nothing to the text content, so only the words around it remain. A location has no
// element of its own and leaves just the time.
test.each<[string, MessageBody, string]>([
  ['a text with emoji', { type: 'text', payload: { text: '好[smile]的' } }, '好的'],
  ['a file', { type: 'file', payload: { name: '边界.tar.gz', size: 300 } }, '边界.tar.gz300B.tar'],
  ['a file without an ending', { type: 'file', payload: { name: '边界' } }, '边界0B.'],
  ['a voice message', { type: 'audio', payload: {} }, '[Voice]'],
  ['a message of another program', { type: 'custom', payload: {} }, '[Custom Message]'],
  ['forwarded messages', { type: 'merger', payload: {} }, '[Chat History]'],
  ['a place', { type: 'location', payload: {} }, ''],
])('%s shows its content and the time', (_name, body, text) => {
  expect(draw(messageAtTen({}, body)).container.textContent).toBe(`${text}10:00`);
});

test('a picture opens large, and a text does not', () => {
  const image = draw(messageAtTen({}, IMAGE)).state;
  fireEvent.click(screen.getByRole('button'));
  expect(image.value).toMatchObject({ imagePreviewVisible: true, imagePreviewData: IMAGE.payload });

  const text = draw(messageAtTen()).state;
  // Both rows are on the screen by now, but only the second contains this text. A press on it runs
  // the same handler, which returns early for anything but an image.
  fireEvent.click(screen.getByText('到了'));
  expect(text.value.imagePreviewVisible).toBe(false);
});

test.each<[string, boolean, Partial<MessageModel>]>([
  ['received', true, {}],
  ['on its way', false, { flow: 'out', status: 'unSend' }],
  ['failed', false, { flow: 'out', status: 'fail' }],
])(
  'a long press on a picture that is %s only opens its actions: %s',
  async (_name, opens, changes) => {
    const place = { x: 50, y: 80, width: 40, height: 33 };
    // The test DOM does no layout and would measure everything as 0, so the bubble gets a fixed
    // rectangle here.
    jest.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue({
      ...place,
      left: place.x,
      top: place.y,
    } as DOMRect);
    const { state } = draw(messageAtTen(changes, IMAGE));
    const picture = screen.getByRole('img', { name: '图片' });
    // A browser also sends a click when a long press is let go. It is replayed here to show that
    // it doesn't open the preview on top of the actions.
    fireEvent.mouseDown(picture);
    await act(() => jest.advanceTimersByTimeAsync(600));
    fireEvent.mouseUp(picture);
    fireEvent.click(picture);

    expect(state.value.imagePreviewVisible).toBe(false);
    // There is no last call if the actions were never drawn; the empty list then leaves the props
    // undefined, as expected for unsent messages.
    const [shown] = jest.mocked(MessageActions).mock.lastCall ?? [];
    expect(shown?.messagePosition).toEqual(opens ? place : undefined);
  },
);

// Under test an animation ends at once.
test('a flash ends by itself, and only that of its own message', () => {
  // No row with the ID "another" is drawn, so nothing runs that could clear it.
  const { state } = draw(messageAtTen());
  act(() => state.value.setHightedMessageID('another'));
  expect(state.value.hightedMessageID).toBe('another');
  act(() => state.value.setHightedMessageID('first'));
  expect(state.value.hightedMessageID).toBe('');
});

describe('a video', () => {
  const findVideo = (container: HTMLElement) => container.querySelector('video');
  const countPictures = (container: HTMLElement) => container.querySelectorAll('img').length;

  test('plays below its cover, which comes back at the end', async () => {
    const play = jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
    // An own message has no avatar, so the images counted below are the cover alone.
    const { container } = draw(messageAtTen({ flow: 'out' }, VIDEO));
    const video = findVideo(container);
    expect(video).toMatchObject({ controls: false, loop: false, muted: false, preload: 'none' });
    expect(countPictures(container)).toBe(1);

    await act(async () => fireEvent.click(screen.getByRole('button', { name: '播放视频' })));
    // The context of the call is the element it was made on: the player that was there before the
    // press is the one that starts, not a new one.
    expect(play.mock.contexts).toEqual([video]);
    expect(countPictures(container)).toBe(0);
    expect(video?.controls).toBe(true);

    fireEvent.ended(video as HTMLVideoElement);
    expect(countPictures(container)).toBe(1);
  });

  test('has no second player in a copy', () => {
    // The bubble stands without a row or chat context here. That works because a copy leaves out
    // the flash, which reads the context.
    const { container } = render(<MessageContent isCopy message={messageAtTen({}, VIDEO)} />);
    expect(findVideo(container)).toBeNull();
    expect(countPictures(container)).toBe(1);
    expect(screen.getByRole('button').getAttribute('aria-disabled')).toBe('true');
  });

  test('shows its first picture in a copy when it has no cover', () => {
    const bare = messageAtTen({}, { type: 'video', payload: { url: 'https://videos/own.mp4' } });
    const { container } = render(<MessageContent isCopy message={bare} />);
    expect(findVideo(container)).toMatchObject({ controls: false, preload: 'metadata' });
  });
});
