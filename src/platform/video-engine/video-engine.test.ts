import { Engine } from '@/platform/video-engine';

const { HAVE_NOTHING, HAVE_METADATA, HAVE_CURRENT_DATA, NETWORK_IDLE, NETWORK_LOADING } =
  HTMLMediaElement;

test.each([
  ['its first picture', HAVE_CURRENT_DATA, NETWORK_LOADING, 1],
  ['its beginning, as iPhones do before the first play', HAVE_METADATA, NETWORK_IDLE, 1],
  ['its beginning so far', HAVE_METADATA, NETWORK_LOADING, 0],
  ['nothing', HAVE_NOTHING, NETWORK_IDLE, 0],
])('of a video loaded ahead there is %s', async (_name, readyState, networkState, told) => {
  jest.spyOn(HTMLMediaElement.prototype, 'readyState', 'get').mockReturnValue(readyState);
  jest.spyOn(HTMLMediaElement.prototype, 'networkState', 'get').mockReturnValue(networkState);
  const onReady = jest.fn();
  new Engine('field.mp4').listen({ onReady, onPlayingChange() {}, onTime() {}, onError() {} });
  await Promise.resolve();
  expect(onReady).toHaveBeenCalledTimes(told);
});
