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
  window.dispatchEvent(new Event('input'));
  window.history.back();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
});
