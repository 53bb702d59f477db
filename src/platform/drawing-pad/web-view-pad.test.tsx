/*
 * Checks how the phones' pad pairs questions with answers. The web view is replaced: the scripts
 * it is given are recorded, and the test plays the page by sending messages back.
 */
import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import type { WebViewProps } from 'react-native-webview';
import type { DrawingPadHandle } from './drawing-pad-props';
import { DrawingPad } from './web-view-pad';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables like these
 * only when their names begin with `mock`.
 */
const mockInject = jest.fn();
let mockView: WebViewProps;

jest.mock('react-native-webview', () => ({
  WebView({ ref, ...props }: WebViewProps & { ref: { current: unknown } }) {
    ref.current = { injectJavaScript: mockInject };
    mockView = props;
    return null;
  },
}));

const send = (data: string) => mockView.onMessage?.({ nativeEvent: { data } } as never);

/** The page of the pad, as far as questions go. */
function answer(script: string) {
  const pad = { read: () => 'data:1', isEmpty: () => false };
  new Function('pad', 'tell', script)(pad, (news: object) => send(JSON.stringify(news)));
}

test('each question gets its own answer, and fails when there is none', async () => {
  jest.useFakeTimers();
  const pad = createRef<DrawingPadHandle>();
  const onBegin = jest.fn();
  const onClear = jest.fn();
  render(
    <DrawingPad
      backgroundColor="#FFFFFF"
      exportFormat="image/png"
      exportQuality={1}
      maxWidth={3}
      minWidth={1}
      onBegin={onBegin}
      onClear={onClear}
      penColor="#1A1A1A"
      ref={pad}
      velocityFilterWeight={0.7}
    />,
  );
  send('{"event":"begin"}');
  expect(onBegin).toHaveBeenCalledTimes(1);

  const answers = Promise.all([pad.current?.read(), pad.current?.isEmpty()]);
  // The answers come in reverse order, so only a question's number can bring each to its own
  // promise.
  for (const [script] of mockInject.mock.calls.reverse()) answer(script);
  expect(await answers).toEqual(['data:1', false]);

  // Awaited after the timers have run, but attached now, so that the rejection has a handler when
  // it comes.
  const unanswered = expect(pad.current?.read()).rejects.toThrow();
  act(() => mockView.onRenderProcessGone?.({} as never));
  expect(onClear).toHaveBeenCalledTimes(1);
  jest.runAllTimers();
  await unanswered;
  jest.useRealTimers();
});
