/*
 * Sends real toasts through the provider and moves a fake clock to look at them mid-fade. What is
 * shown, the open layers and the hide timer live in a module, not in the rendered tree, so the
 * tests depend on unmounting to clear them. A fade takes 200 ms in either direction.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { toast } from '@/core/toast';
import { FeedbackProvider, ToastLayer } from '@/ui/toast';

// In tests react-native-web jumps to the end of every animation; here the way there counts.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

beforeEach(() => jest.useFakeTimers());
// Unmounting comes first: it clears the hide timer, which belongs to the fake clock, and drops the
// toast before the next test.
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const send = (title: string, duration: number) => act(() => toast.show(title, { duration }));
/**
 * Throws when no toast is drawn, so a missing one can't pass for a transparent one.
 */
const opacity = () => Number(screen.getByRole('alert').style.opacity);

test('a newer toast replaces the older one at once and stays for its own time', () => {
  render(<FeedbackProvider>{null}</FeedbackProvider>);
  send('第一条', 1000);
  wait(500);
  expect(opacity()).toBe(1);

  send('第二条', 1000);
  expect(screen.queryByText('第一条')).toBeNull();
  expect(opacity()).toBe(0);
  // The first toast's timer would have fired 500 ms into this wait. The second starts to fade at
  // 1000, is half gone at 1100 and dropped at 1200.
  wait(950);
  expect(opacity()).toBe(1);
  wait(150);
  expect(opacity()).toBeLessThan(1);
  wait(150);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a toast sent while the last one fades out is not taken away with it', () => {
  render(<FeedbackProvider>{null}</FeedbackProvider>);
  // With no duration it starts to fade out at once, so the next toast arrives halfway through.
  // That cuts the fade short, and its closing step must not run.
  send('第一条', 0);
  wait(100);
  send('第二条', 1000);
  wait(500);
  expect(screen.getByText('第二条')).toBeTruthy();
  expect(opacity()).toBe(1);
});

test('only the topmost open modal draws the toast, and closing it in a fade leaves none behind', () => {
  const app = (modals: string[]) => (
    <FeedbackProvider>
      {modals.map((name) => (
        <section aria-label={name} key={name}>
          <ToastLayer />
        </section>
      ))}
    </FeedbackProvider>
  );
  // A modal that is open from the first frame on lies above the root's layer too.
  const { rerender } = render(app(['consent']));
  const place = () => screen.getByRole('alert').closest('section')?.getAttribute('aria-label');

  send('已保存', 1000);
  expect(place()).toBe('consent');
  wait(100);
  rerender(app(['consent', 'alert']));
  expect(place()).toBe('alert');
  wait(200);
  expect(opacity()).toBe(1);

  // At 1100 ms the fade out is halfway when both modals go. The root takes the toast over, and the
  // fade must still finish for it to be dropped.
  wait(800);
  rerender(app([]));
  wait(200);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a modal that closes while the toast fades in leaves it fully drawn', () => {
  const app = (open: boolean) => <FeedbackProvider>{open && <ToastLayer />}</FeedbackProvider>;
  const { rerender } = render(app(true));
  send('已保存', 1000);
  wait(100);
  rerender(app(false));
  wait(200);
  expect(opacity()).toBe(1);
});

test('without its host a toast ends and later ones are dropped', () => {
  const { unmount } = render(<FeedbackProvider>{null}</FeedbackProvider>);
  send('第一条', 1000);
  // Clears the toast and takes the handler away, so the next one is not kept for the host that
  // mounts later.
  unmount();
  toast.show('没有人看见');
  render(<FeedbackProvider>{null}</FeedbackProvider>);
  expect(screen.queryByRole('alert')).toBeNull();
});
