/*
 * Drives the browser engine with mocked element states and a mocked `play`, to check when it
 * reports a video as ready and how it gets from silent to audible playback.
 */
import { act } from '@testing-library/react';
import { Engine } from './index.web';

const { HAVE_NOTHING, HAVE_METADATA, HAVE_CURRENT_DATA, NETWORK_IDLE, NETWORK_LOADING } =
  HTMLMediaElement;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['has its first picture is ready', HAVE_CURRENT_DATA, NETWORK_LOADING, 1],
  ['waits for the first play, as on iPhones, is ready', HAVE_METADATA, NETWORK_IDLE, 1],
  ['still loads is not ready', HAVE_METADATA, NETWORK_LOADING, 0],
  ['has not begun to load is not ready', HAVE_NOTHING, NETWORK_IDLE, 0],
])('a video taken over that %s', async (_name, readyState, networkState, told) => {
  jest.spyOn(HTMLMediaElement.prototype, 'readyState', 'get').mockReturnValue(readyState);
  jest.spyOn(HTMLMediaElement.prototype, 'networkState', 'get').mockReturnValue(networkState);
  const onReady = jest.fn();
  new Engine('field.mp4').listen({ onReady, onPlayingChange() {}, onTime() {}, onError() {} });
  // `listen` tells the present state in a microtask, which was queued before this one and so has
  // run.
  await Promise.resolve();
  expect(onReady).toHaveBeenCalledTimes(told);
});

test('a touch that lets no sound on leaves a video playing that had to start silent', async () => {
  const engine = new Engine('clip.mp4');
  const { element } = engine;
  let canSound = false;
  const play = jest.spyOn(element, 'play').mockImplementation(async () => {
    // Refuses sound until `canSound` is set, but lets muted playback through.
    if (!element.muted && !canSound) throw new DOMException('', 'NotAllowedError');
  });
  const touch = () => act(async () => void window.dispatchEvent(new Event('touchend')));

  await act(async () => engine.play());
  await touch();
  // Four calls: the start tries with sound, then muted, and the touch does both again. That second
  // muted start also listens for the next touch.
  expect([element.muted, play.mock.calls.length]).toEqual([true, 4]);
  canSound = true;
  await touch();
  expect(element.muted).toBe(false);
});
