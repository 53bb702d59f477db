/*
 * Calls the video's fullscreen props by hand, as the native view would, and watches on a faked
 * player which calls to pause get through.
 */
import { useVideoPlayer } from 'expo-video';
import { act, createRef } from 'react';
import { AppState } from 'react-native';
import { createRoot, type TestInstance } from 'test-renderer';
import { Video, type VideoHandle } from '@/platform/video';

test('a video that fills the screen goes on, though Android counts the app as covered', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const player = { addListener: () => ({ remove() {} }), pause: jest.fn() };
  jest.mocked(useVideoPlayer).mockReturnValue(player as never);
  const video = createRef<VideoHandle>();
  const root = createRoot();
  await act(async () =>
    root.render(
      <Video contentFit="contain" hasControls hasCover={false} ref={video} url="a.mp4" />,
    ),
  );
  const [{ props }] = root.container.children as TestInstance[];
  const { currentState } = AppState;
  // Stays the same for both calls to pause, so only entering and leaving fullscreen can make the
  // difference: the first call is ignored, the second reaches the player.
  AppState.currentState = 'background';
  props.onFullscreenEnter();
  video.current?.pause();
  expect(player.pause).not.toHaveBeenCalled();
  props.onFullscreenExit();
  video.current?.pause();
  expect(player.pause).toHaveBeenCalledTimes(1);
  AppState.currentState = currentState;
});
