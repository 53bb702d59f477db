/*
 * Checks the arithmetic of the login layout in windows of several sizes: how far the design
 * scales, and where the foot of the SMS form ends up.
 */
import { act, renderHook } from '@testing-library/react';
import { placeSmsLoginFooter, SMS_LOGIN_LAYOUT } from './sms-login-layout';
import { useLoginLayoutScale } from './use-login-layout-scale';

function openWindow(width: number, height: number) {
  const view = {
    clientWidth: { configurable: true, value: width },
    clientHeight: { configurable: true, value: height },
  };
  // The test DOM does no layout, so the size is set by hand. Being configurable, it can be set
  // again for the next window.
  Object.defineProperties(document.documentElement, view);
  act(() => {
    window.dispatchEvent(new Event('resize'));
  });
  return renderHook(useLoginLayoutScale).result.current;
}

test('the design scales with the width of a phone, and not with that of a desktop window', () => {
  // The scale is 390 / 375 = 1.04, so a left of 32 becomes 33.28 and a width of 311 becomes
  // 323.44.
  const { rect } = openWindow(390, 844);
  const { left, top, width, height } = rect(SMS_LOGIN_LAYOUT.btnLogin);
  expect([left, top, width, height].map((size) => size.toFixed(2))).toEqual([
    '33.28',
    '664.56',
    '323.44',
    '39.52',
  ]);
  expect(openWindow(1440, 900).scale).toBeCloseTo(430 / 375);
});

test.each([
  ['a phone of the design', 375, 812],
  ['a large phone', 430, 932],
  ['a short phone', 375, 667],
  ['a desktop window', 1280, 720],
])('%s shows the whole form without scrolling', (_name, width, height) => {
  const { scale } = openWindow(width, height);
  const { btnLogin, contentBottom } = placeSmsLoginFooter(scale, height);
  const { fieldCode } = SMS_LOGIN_LAYOUT;
  expect(contentBottom).toBeLessThanOrEqual(height);
  expect(btnLogin.top).toBeGreaterThan(fieldCode.top + fieldCode.height + 16);
  // Holds for the rows of 812 and 932: there the button keeps its design place, and only shorter
  // windows may move it up.
  if (height > 800) expect(btnLogin.top).toBeCloseTo(SMS_LOGIN_LAYOUT.btnLogin.top);
});
