/*
 * Calls the touch handlers of useBall directly and reads back where the ball stands. The object
 * from show strings press, move, release and lose together, while pass moves a faked clock between
 * them, because the hook tells a tap from a drag by the time since the press. A press has to come
 * first in each case: the later handlers measure from the finger and the time that it stored.
 */
import { act, renderHook } from '@testing-library/react';
import type { GestureResponderEvent } from 'react-native';
import { useBall } from './use-ball';

const onTap = jest.fn();

/** The ball of a small screen: it begins at 250, 332, below a status bar of 20 points and above a tab bar of 56. */
function show() {
  const size = { width: 320, height: 568, covered: { top: 20, bottom: 56 } };
  const { result } = renderHook(() => useBall({ ...size, onTap }));
  const { responder } = result.current;
  // Only the difference to the press counts, so the 100 added to both cancels out. No identifier
  // is given: press and move both carry undefined and pass as the same finger.
  const at = (x: number, y: number) =>
    ({ nativeEvent: { pageX: 100 + x, pageY: 100 + y } }) as GestureResponderEvent;
  return {
    press: () => act(() => responder.onResponderGrant(at(0, 0))),
    move: (x: number, y: number) => act(() => responder.onResponderMove(at(x, y))),
    release: (x = 0, y = 0) => act(() => responder.onResponderRelease(at(x, y))),
    lose: () => act(() => responder.onResponderTerminate()),
    place: () => [result.current.x.value, result.current.y.value],
  };
}

/**
 * The asynchronous form lets promise callbacks run between the timers too.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  onTap.mockClear();
  // This fakes Date.now as well, by which the hook times a touch.
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each<[string, ms: number, way: number, taps: number]>([
  ['a quick tap opens', 199, 5, 1],
  ['a long one does not', 200, 0, 0],
  ['a flick neither', 100, 6, 0],
])('%s, and the ball stays', async (_, ms, way, taps) => {
  const ball = show();
  ball.press();
  await pass(ms);
  ball.release(way, 0);
  await pass(2000);
  expect(onTap).toHaveBeenCalledTimes(taps);
  expect(ball.place()).toEqual([250, 332]);
});

// The middle of the ball decides. From 250, a way of -118 ends at 132, whose middle 132 + 28 = 160
// isn't beyond half of 320, so it goes left; -117 gives 161 and goes right. Downwards it stops at
// 568 - 56 - 56 - 14 = 442, upwards at 20 + 14 = 34.
test.each<[string, way: [number, number], end: [number, number]]>([
  ['past the middle to the left', [-119, 20], [14, 352]],
  ['on the middle to the left too', [-118, 0], [14, 332]],
  ['not that far back to the right', [-117, 0], [250, 332]],
  ['onto the tab bar above it', [0, 230], [250, 442]],
  ['over the top below the status bar', [0, -400], [250, 34]],
])('dragged %s, it goes to the side', async (_, way, end) => {
  const ball = show();
  ball.press();
  ball.move(...way);
  // Nothing has moved yet, as the touch hasn't lasted 150 ms.
  expect(ball.place()).toEqual([250, 332]);
  await pass(150);
  ball.move(...way);
  expect(ball.place()).toEqual([250 + way[0], 332 + way[1]]);
  ball.release(...way);
  await pass(3000);
  expect(ball.place()).toEqual(end);
  expect(onTap).not.toHaveBeenCalled();
});

test('caught on its way to the side, a tap puts it back to where it stood', async () => {
  const ball = show();
  ball.press();
  await pass(150);
  ball.move(-200, 0);
  ball.release(-200, 0);
  await pass(50);
  ball.press();
  // Somewhere between 50, where it was let go, and 14 at the side. The place that counts is still
  // 50, since the way was never finished.
  const [caught] = ball.place();
  await pass(50);
  expect(ball.place()[0]).toBe(caught);
  ball.release();
  expect(onTap).toHaveBeenCalledTimes(1);
  expect(ball.place()).toEqual([50, 332]);
});

test('a touch that something else takes opens nothing', async () => {
  const ball = show();
  ball.press();
  ball.lose();
  await pass(1000);
  expect(onTap).not.toHaveBeenCalled();
  expect(ball.place()).toEqual([250, 332]);
});
