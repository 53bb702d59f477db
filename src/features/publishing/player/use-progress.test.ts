/*
 * Tests `useProgress` against a player whose seeks end when the test says so. `open` mounts the
 * hook and gives ways to drag, to tell a playing time and to read the bar; durations are ten
 * seconds, so 0.1 of the bar is one second.
 */
import { act, renderHook } from '@testing-library/react';
import type { Player } from '@/platform/video-kit';
import { useProgress } from './use-progress';
import type { Playback } from './use-vod-player';

/**
 * The callbacks of the seeks in the order they were made. Calling one with false means that the
 * seek didn't arrive.
 */
const ends: ((hasArrived: boolean) => void)[] = [];
const player = {
  play: jest.fn(),
  pause: jest.fn(),
  seek: jest.fn((_seconds: number, done: (hasArrived: boolean) => void) => ends.push(done)),
  getDuration: jest.fn(() => 10),
  // Where the bar falls back to after a failed seek: 3 of 10 is 0.3.
  getCurrentPlaybackTime: () => 3,
};

/** The bar of a video of ten seconds that plays. */
function open() {
  // `onTime` is left out, because the hook puts its own there, and `tell` calls that.
  const playback: Playback = {
    player: player as unknown as Player,
    isPlaying: true,
    isWanted: true,
  };
  const { result, unmount } = renderHook(() => useProgress(playback));
  const drag = (from: number, to: number, isCutOff?: boolean) =>
    act(() => {
      result.current.startDrag(from);
      result.current.drag(to);
      result.current.endDrag(isCutOff);
    });
  const tell = (seconds: number) => act(() => playback.onTime?.(seconds));
  return { drag, tell, unmount, shown: () => result.current.shown.value };
}

const hasPlayed = () => player.play.mock.calls.length;

beforeEach(() => {
  ends.length = 0;
  // Clears the calls but keeps the answers, so a test that changes `getDuration` has to set it
  // back.
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test('only the end of the newest drag lets the video go on', () => {
  const { drag, tell, shown } = open();
  drag(0.2, 0.6);
  tell(2);
  drag(0.6, 1.4);
  // 0.6 of ten seconds is 6, and 1.4 is held to the end, 10.
  expect(player.seek.mock.calls.map(([seconds]) => seconds)).toEqual([6, 10]);
  // The older seek ends first. It must neither start the video nor move the bar from the newer
  // place.
  ends[0](true);
  expect([hasPlayed(), shown()]).toEqual([0, 1]);
  // The newest seek lets the video go on even though it failed.
  act(() => ends[1](false));
  expect([hasPlayed(), shown()]).toEqual([1, 0.3]);
});

test('a drag that is cut off leaves the video where it was, and one without a length does nothing', () => {
  const { drag, tell, shown } = open();
  tell(4);
  drag(0.5, 0.9, true);
  // No seek is made, the video plays again, and the bar returns to the told 4 of 10.
  expect([player.seek.mock.calls.length, hasPlayed(), shown()]).toEqual([0, 1, 0.4]);
  player.getDuration.mockReturnValue(0);
  drag(0.5, 0.9);
  // The one pause is that of the first drag.
  expect(player.pause).toHaveBeenCalledTimes(1);
  player.getDuration.mockReturnValue(10);
});

test('the end of a drag comes to nothing once the video has gone', () => {
  const { drag, unmount } = open();
  drag(0.5, 0.5);
  unmount();
  ends[0](true);
  expect(hasPlayed()).toBe(0);
});
