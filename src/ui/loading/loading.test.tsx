/*
 * Drives the real loading store and splash through the provider, and checks what the overlay shows
 * and who is drawn again.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { loading } from '@/core/loading';
import { endSplash } from '@/core/splash';
import { LoadingProvider, useLoading } from '@/ui/loading';

test('the overlay follows the newest open entry and goes away with the last one', async () => {
  const shownTexts = () => screen.queryAllByRole('progressbar').map((bar) => bar.textContent);
  // Opened before the first render, so the overlay must pick up an entry that is already there.
  const openEntries = [loading.start({ loadingText: '启动中' })];
  const closeNewest = () => act(() => openEntries.pop()?.close());
  render(<LoadingProvider>{null}</LoadingProvider>);
  // The splash is to be skipped first.
  expect(shownTexts()).toEqual([]);
  // The async `act` also waits for the promise that uncovers the overlay.
  await act(async () => endSplash());
  expect(shownTexts()).toEqual(['启动中']);

  act(() => void openEntries.push(loading.start({ loadingText: '提交中' })));
  expect(shownTexts()).toEqual(['提交中']);
  closeNewest();
  expect(shownTexts()).toEqual(['启动中']);
  closeNewest();
  expect(shownTexts()).toEqual([]);
});

test('readers of the actions are not drawn again when loading starts', () => {
  const draw = jest.fn(useLoading);
  const { result } = renderHook(draw, { wrapper: LoadingProvider });
  // The promise never settles, which keeps the entry open until `dismissAll` below. The overlay
  // appears only because the test above has already ended the splash.
  act(() => void result.current.run(() => new Promise(() => {})));
  expect(screen.getByRole('progressbar', { name: '加载中...' })).toBeTruthy();
  expect(draw).toHaveBeenCalledTimes(1);
  act(() => result.current.dismissAll());
});

test('outside the provider the actions fail by name', () => {
  // React logs errors thrown while rendering; the mock keeps that out of the test output.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useLoading)).toThrow('useLoading must be used within a LoadingProvider');
  logged.mockRestore();
});
