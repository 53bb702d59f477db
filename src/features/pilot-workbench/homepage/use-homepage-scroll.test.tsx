/*
 * Feeds useHomepageScroll made-up layout and scroll events and reads its two flags after each. It
 * also counts renders, to show that scrolling alone doesn't cause any.
 */
import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { SafeArea } from '@/test/safe-area';
import { useHomepageScroll } from './use-homepage-scroll';

const layout = (y: number, height: number) =>
  ({ nativeEvent: { layout: { x: 0, y, width: 375, height } } }) as LayoutChangeEvent;
const scrolled = (y: number) =>
  ({ nativeEvent: { contentOffset: { x: 0, y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

test('the page follows its scroll, and is drawn anew only where that changes something', () => {
  const onEndNear = jest.fn();
  let drawn = 0;
  const { result } = renderHook(
    () => {
      // Stands in the render itself, so each drawing adds one.
      drawn += 1;
      return useHomepageScroll(onEndNear);
    },
    { wrapper: SafeArea },
  );
  const flags = () => [result.current.headerSolid, result.current.scrollNearEnd];
  const grow = (height: number) =>
    act(() => result.current.events.onContentSizeChange(375, height));
  const scroll = (y: number) => act(() => result.current.events.onScroll(scrolled(y)));

  act(() => {
    result.current.measureSheet(layout(166, 2000));
    result.current.events.onLayout(layout(0, 800));
  });
  // 900 of content in a window of 800 leaves 100 to scroll, less than the 200 that counts as near
  // the end. At 2000 there are 1200 left.
  grow(900);
  expect(flags()).toEqual([false, true]);
  grow(2000);
  expect(flags()).toEqual([false, false]);

  // The sheet reaches the bar 44 below an inset of 44.
  scroll(77);
  // The bar ends at 44 + 44 = 88, and 77 + 88 = 165 is one short of the sheet's top at 166.
  expect(flags()).toEqual([false, false]);
  scroll(78);
  expect(flags()).toEqual([true, false]);
  scroll(100);
  // From 101 to 901 neither flag changes: at 901 there are still 299 left.
  const drawnBefore = drawn;
  for (let y = 101; y <= 1000; y += 100) scroll(y);
  expect(drawn).toBe(drawnBefore);

  onEndNear.mockClear();
  scroll(1001);
  // 2000 - 800 - 1001 = 199, just under the limit.
  expect([...flags(), onEndNear.mock.calls.length]).toEqual([true, true, 1]);
  scroll(0);
  expect(flags()).toEqual([false, false]);
});
