/*
 * Renders the component in a browser-like document and checks its height, its style sheet and its
 * plain-text path. Messages are dispatched on the window as if the framed page had posted them.
 */
import { act, render, screen } from '@testing-library/react';
import { RichText } from '.';

const frame = () => screen.getByTitle<HTMLIFrameElement>('图文介绍');
/**
 * The height is set on the element around the frame, not on the frame.
 */
const height = () => frame().parentElement?.style.height;

/**
 * Strings go out as they are, so that broken JSON can be sent too. The source defaults to the
 * frame's own window; passing another one plays a stranger.
 */
function send(message: unknown, source: Window | null = frame().contentWindow) {
  const data = typeof message === 'string' ? message : JSON.stringify(message);
  act(() => void window.dispatchEvent(new MessageEvent('message', { data, source })));
}

// 1e999 parses to Infinity, which is a number but not finite, so it is refused. New content
// changes the key, and the height returns to 200.
test('a page of markup is as tall as it says itself, and nobody else', () => {
  const view = render(<RichText content="<p>一</p>" />);
  expect(height()).toBe('200px');
  send({ type: 'height', value: 640 });
  expect(height()).toBe('640px');

  send({ type: 'height', value: 999 }, window);
  for (const value of [0, -5, '999', null]) send({ type: 'height', value });
  for (const text of ['999', 'null', '{', '{"type":"height","value":1e999}']) send(text);
  send({ type: 'width', value: 999 });
  expect(height()).toBe('640px');

  view.rerender(<RichText content="<p>二</p>" />);
  expect(height()).toBe('200px');
});

test('style rules of the caller stay within the style sheet', () => {
  render(<RichText content="<p>一</p>" extraCSS="p{color:red}</style><script>alert(1)</script>" />);
  const page = new DOMParser().parseFromString(frame().srcdoc, 'text/html');
  expect(page.querySelector('style')?.textContent).toContain('p{color:red}');
  expect(page.body.innerHTML.trim()).toBe('<p>一</p>');
});

test('text without both brackets is shown as it is, and no text not at all', () => {
  const view = render(<RichText content="长 > 宽" />);
  expect(view.container.textContent).toBe('长 > 宽');
  view.rerender(<RichText content="" />);
  expect(view.container.innerHTML).toBe('');
});
