import { act, fireEvent, screen } from '@testing-library/react';
import { settle } from './press';

/** Under fake timers: pulls the page down by a text, and gives what it says in the end. */
export async function pull(text: string) {
  const content = screen.getAllByText(text)[0];
  fireEvent.mouseDown(content, { clientY: 100 });
  fireEvent.mouseMove(content, { clientY: 107, buttons: 1 });
  fireEvent.mouseMove(content, { clientY: 300, buttons: 1 });
  await settle();
  fireEvent.mouseUp(content);
  await act(() => jest.advanceTimersByTimeAsync(100));
  return screen.getByRole('status').textContent;
}
