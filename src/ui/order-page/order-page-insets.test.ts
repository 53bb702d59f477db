/*
 * Checks the heights at the top of an order page for several windows and safe areas. The hero's
 * frame is read once on loading, so each row of the table loads the module anew in its own window.
 */
import { renderHook } from '@testing-library/react';
import { SafeArea } from '@/test/safe-area';
import { useOrderPageInsets } from './order-page-insets';

type OrderPageInsets = typeof import('./order-page-insets');

function loadInWindow(clientWidth: number, clientHeight: number): OrderPageInsets {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: clientWidth, configurable: true },
    clientHeight: { value: clientHeight, configurable: true },
  });
  // Without this, `require` would give the module imported above, with the measures of the window
  // before.
  jest.resetModules();
  return require('./order-page-insets');
}

// Each bound of the hero wins somewhere: 0.18 × 812 = 146.16, then 100 + 12 = 112 in a low window,
// then the width's share of 100, as 76 + 12 is only 88.
test.each([
  { window: [375, 812], topInset: 44, header: 100, hero: 146.16 },
  { window: [414, 736], topInset: 20, header: 76, hero: 132.48 },
  { window: [375, 300], topInset: 44, header: 100, hero: 112 },
  { window: [375, 300], topInset: 20, header: 76, hero: 100 },
])('heights in a window of $window', ({ window: [width, height], topInset, header, hero }) => {
  const insets = loadInWindow(width, height);
  expect(insets.getOrderHeaderHeight(topInset)).toBe(header);
  expect(insets.getOrderHeroHeight(topInset)).toBeCloseTo(hero);
  expect(insets.getOrderContentTopGap(topInset)).toBeCloseTo(hero - header);
});

test('extra space at the bottom comes on top of the safe area', () => {
  const { result } = renderHook(() => useOrderPageInsets(24), { wrapper: SafeArea });
  expect(result.current).toEqual({ top: 100, bottom: 58, safeBottom: 34 });
});
