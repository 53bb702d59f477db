/*
 * Renders the framed page and sends window messages with a chosen source and origin, to see which
 * of them reach `onMessage` or are answered with the greeting.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { WebPage } from './framed-web-page';

// The frame is rendered only once this request has answered, so the test needs no server.
jest.mock('./request-page', () => ({ requestPage: async () => 200 }));

const ignore = () => {};

test('only the frame is heard, and only own pages in it are greeted', async () => {
  const onMessage = jest.fn();
  // `isOwnPage` is compared with the origin of a message, which has no slash at its end, unlike
  // `uri`.
  render(
    <WebPage
      greeting={{ script: '', event: 'HYYT_APP_READY', detail: 'secret' }}
      isOwnPage={(url) => url === 'https://own.test'}
      onError={ignore}
      onHttpError={ignore}
      onLoadEnd={ignore}
      onLoadProgress={ignore}
      onLoadStart={ignore}
      onMessage={onMessage}
      onNavigate={() => false}
      onNavigationStateChange={ignore}
      uri="https://own.test/"
    />,
  );
  // Waits for the frame, which isn't there right after the first render.
  const { contentWindow } = await screen.findByTitle<HTMLIFrameElement>('网页');
  const post = jest.spyOn(contentWindow as Window, 'postMessage').mockImplementation();
  const receive = (source: Window | null, origin: string, data: unknown) =>
    fireEvent(window, new MessageEvent('message', { source, origin, data }));

  receive(window, 'https://own.test', 'from another window');
  receive(window, 'https://own.test', { starts: true });
  // The server of an own page may have sent the frame on to a stranger.
  receive(contentWindow, 'https://foreign.test', { starts: true });
  expect(post).not.toHaveBeenCalled();
  expect(onMessage).not.toHaveBeenCalled();

  receive(contentWindow, 'https://own.test', { starts: true });
  // The greeting is addressed to the origin that was checked, so the browser would withhold it
  // from a page of another origin.
  expect(post.mock.calls).toEqual([
    [{ event: 'HYYT_APP_READY', detail: 'secret' }, 'https://own.test'],
  ]);
  // Texts are passed on from foreign pages too, together with their origin, so the receiver can
  // tell them apart.
  receive(contentWindow, 'https://foreign.test', 'text');
  expect(onMessage.mock.calls).toEqual([['text', 'https://foreign.test']]);
});
