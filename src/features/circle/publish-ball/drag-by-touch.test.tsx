/*
 * Plays raw touches of two numbered fingers on the floating ball and reads its place from the
 * style. Fake timers let the test pass the waiting and the movement after release at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeArea } from '@/test/safe-area';
import { InlineFloatingBall } from './inline-floating-ball';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('the ball follows its own finger, also to the very edge of the screen', async () => {
  // jsdom lays nothing out and would otherwise give a height of 0.
  Object.defineProperty(document.documentElement, 'clientHeight', { value: 812 });
  render(<InlineFloatingBall />, { wrapper: SafeArea });
  // The button lets touches through to the ball.
  const target = screen.getByRole('button', { name: '发布动态' }).parentElement as HTMLElement;
  // The transform sits on an element around the target or on the target itself, so the nearest one
  // is looked up each time.
  const place = () => target.closest<HTMLElement>('[style*="translate"]')?.style.transform;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', finger: number, at: number[]) => {
    const changed = { identifier: finger, target, pageX: at[0], pageY: at[1] };
    const touches = type === 'touchEnd' ? [] : [changed];
    return act(async () => void fireEvent[type](target, { changedTouches: [changed], touches }));
  };

  await touch('touchStart', 0, [300, 600]);
  await pass(200);
  await touch('touchMove', 0, [100, 400]);
  const held = place();
  // A second finger moves on the same target, but the ball must stay with finger 0.
  await touch('touchStart', 1, [200, 200]);
  await touch('touchMove', 1, [200, 100]);
  expect(place()).toBe(held);

  // Lifting finger 1 must not end the drag. Finger 0 lets go at 0, 0, yet the ball comes to rest
  // at 14, 58.
  await touch('touchMove', 0, [0, 0]);
  await touch('touchEnd', 1, [200, 100]);
  await touch('touchEnd', 0, [0, 0]);
  await pass(2000);
  expect(place()).toBe('translateX(14px) translateY(58px)');
});
