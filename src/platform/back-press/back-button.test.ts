/*
 * Presses the back button through the window's own history and Escape through key events. The
 * listeners that `watchBackButton` adds in the first test also serve the second.
 */
import { waitFor } from '@testing-library/react';
import { takeBackPress, watchBackButton } from './back-button';

test('at a typed address a form takes the press only after somebody has written in it', async () => {
  const userActivation = { hasBeenActive: false };
  Object.assign(navigator, { userActivation });
  watchBackButton();
  const ask = jest.fn();
  takeBackPress(ask);
  expect(window.history.length).toBe(1);

  userActivation.hasBeenActive = true;
  // Now the app puts an entry before its own, so the step back ends there, the app returns to its
  // place, and only then is the taker asked.
  window.dispatchEvent(new Event('input'));
  window.history.back();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
});

test('Escape closes only what wants it, lies on top, and has no word being composed', () => {
  const [closePanel, closeWindow] = [jest.fn(), jest.fn()];
  const pressEscape = (isComposing = false) =>
    window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', isComposing }));
  takeBackPress(closePanel, true);
  // Doesn't want Escape, and while it lies on top the panel below doesn't get it either.
  const release = takeBackPress(closeWindow);
  pressEscape();
  release();
  pressEscape(true);
  expect(closePanel).not.toHaveBeenCalled();
  pressEscape();
  expect(closePanel).toHaveBeenCalledTimes(1);
  expect(closeWindow).not.toHaveBeenCalled();
});
