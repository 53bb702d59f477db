/*
 * Drives VodPlayerView and the useVodPlayer hook beneath it with a fake player, so that the counts
 * of play, pause and stop calls show what the view did. A click on the fake picture reports the
 * surface, told speaks as the kit through the listener that the view has set, and openReady brings
 * a video to where it plays. Time is faked and passes only when a test moves it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { initEnvironment, initPlayer, PlaybackState } from '@/platform/video-kit';
import { holdNextCall } from '@/test/hold-next-call';
import { settle, tap } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { VodPlayerView } from './vod-player-view';

// The rest of the kit stays real, so PlaybackState has the values that the hook compares with.
jest.mock('@/platform/video-kit', () => ({
  ...jest.requireActual('@/platform/video-kit'),
  initEnvironment: jest.fn(),
  initPlayer: jest.fn(),
  PlayerViewComponent: ({ onLoad }: { onLoad: () => void }) => (
    <button aria-label="画面" onClick={onLoad} type="button" />
  ),
}));

type Player = Awaited<ReturnType<typeof initPlayer>>;
type Listener = Parameters<Player['setListener']>[0];

const player = {
  setListener: jest.fn(),
  setLooping: jest.fn(),
  setVideoSource: jest.fn(),
  play: jest.fn(),
  prepare: jest.fn(),
  pause: jest.fn(),
  stop: jest.fn(),
};
/**
 * Without a listener the optional chain ends quietly and nothing is told, so the view must have
 * settled before.
 */
const told = <Name extends keyof Listener>(name: Name, ...args: unknown[]) =>
  act(async () => player.setListener.mock.lastCall?.[0][name](...args));
const hasPlayed = () => player.play.mock.calls.length;
const hasPaused = () => player.pause.mock.calls.length;

const source = { mode: 'vid', vid: 'v1', playAuthToken: 'token' } as const;
const view = (props: Partial<ComponentProps<typeof VodPlayerView>> = {}) => (
  <SafeArea>
    <VodPlayerView showControls source={source} {...props} />
  </SafeArea>
);

async function openReady(props?: Parameters<typeof view>[0]) {
  const opened = render(view(props));
  await settle();
  await told('onPrepared', player);
  await told('onPlaybackStateChanged', player, PlaybackState.PLAYBACK_STATE_PLAYING);
  return opened;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Must give a promise, as ensureVodEnvInitialized puts a catch on it. The module keeps that
  // promise, so later tests find the environment ready.
  jest.mocked(initEnvironment).mockResolvedValue();
  jest.mocked(initPlayer).mockResolvedValue(player as unknown as Player);
});

// Inactive means not wanted, so the player prepares instead of playing. hasStarted turns the
// second click away.
test('one player is made, whichever trigger comes first, and stopped at the end', async () => {
  const { unmount } = render(view({ active: false }));
  fireEvent.click(screen.getByLabelText('画面'));
  await settle();
  fireEvent.click(screen.getByLabelText('画面'));
  await settle();
  expect(initPlayer).toHaveBeenCalledTimes(1);
  expect([player.prepare.mock.calls.length, hasPlayed()]).toEqual([1, 0]);
  unmount();
  expect(player.stop).toHaveBeenCalledTimes(1);
});

// The abort came before there was a player to listen for it, so start itself has to stop the late
// one.
test('a player that comes after the view has gone is stopped at once', async () => {
  const finish = holdNextCall(jest.mocked(initPlayer));
  const { unmount } = render(view());
  await settle();
  unmount();
  await act(async () => finish(player as unknown as Player));
  expect([player.stop.mock.calls.length, hasPlayed()]).toEqual([1, 0]);
});

// Starting is the first play. Covering adds a pause and uncovering a play, which gives 2 and 1.
// After the tap nothing is wanted any more, so covering changes neither count; turning inactive
// drops the pause, and the return plays a third time.
test('a paused video stays so behind another page, and plays for whoever swipes back to it', async () => {
  const { rerender } = await openReady();
  rerender(view({ isCovered: true }));
  rerender(view());
  expect([hasPlayed(), hasPaused()]).toEqual([2, 1]);
  await tap('暂停视频');
  rerender(view({ isCovered: true }));
  rerender(view());
  expect([hasPlayed(), hasPaused()]).toEqual([2, 2]);
  rerender(view({ active: false }));
  rerender(view());
  expect([hasPlayed(), hasPaused()]).toEqual([3, 2]);
  expect(screen.getByRole('button', { name: '暂停视频' })).toBeTruthy();
});

// Taps at 0, 200 and 400 ms: the second and third come within 280 ms of the one before. The last
// wait would let a leftover single tap fire.
test('taps in a row are double taps and pause nothing', async () => {
  const onDoubleTap = jest.fn();
  await openReady({ onDoubleTap });
  for (const wait of [200, 200, 1000]) {
    fireEvent.click(screen.getByRole('button', { name: '暂停视频' }));
    await act(async () => void (await jest.advanceTimersByTimeAsync(wait)));
  }
  expect([onDoubleTap.mock.calls.length, hasPaused()]).toEqual([2, 0]);
});

// An undefined message takes the default just as a missing one does.
test.each([
  [['解码失败'], '解码失败'],
  [[undefined, 4], '播放失败（4）'],
  [[], '播放失败'],
])('a failure of the kit with %j says %s', async (args, text) => {
  await openReady();
  await told('onError', ...args);
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByRole('button', { name: '暂停视频' })).toBeNull();
});

test('whoever listens for failures shows them', async () => {
  const onError = jest.fn();
  await openReady({ onError });
  await told('onError', '解码失败');
  expect(onError).toHaveBeenCalledWith('解码失败');
  expect(screen.queryByText('解码失败')).toBeNull();
});

test('a video that does not come ends in words, until it comes after all', async () => {
  render(view());
  await settle();
  await act(async () => void (await jest.advanceTimersByTimeAsync(20_000)));
  expect(screen.getByText('加载超时，请检查网络后重试')).toBeTruthy();
  await told('onPrepared', player);
  expect(screen.queryByText('加载超时，请检查网络后重试')).toBeNull();
  expect(screen.getByRole('button', { name: '暂停视频' })).toBeTruthy();
});
