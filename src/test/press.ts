import { act, fireEvent, screen } from '@testing-library/react';

/** Presses what has this name, and gives whatever follows at once its time. */
export const press = (name: string | RegExp, role = 'button', position = 0) =>
  act(async () => void fireEvent.click(screen.getAllByRole(role, { name })[position]));

/** Presses a text that shows, which is found far sooner than a name on a large page. */
export const pressText = (text: string, position = 0) =>
  act(async () => void fireEvent.click(screen.getAllByText(text)[position]));

/** A window may have the name of its field. */
export const type = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label, { selector: 'input, textarea' }), {
    target: { value: text },
  });

/** Under fake timers: presses, and gives whatever follows its time. */
export async function tap(...button: Parameters<typeof press>) {
  await press(...button);
  await settle();
}

export const settle = () => act(async () => void (await jest.advanceTimersByTimeAsync(1000)));

/** Whether a finger would reach it, which the functions above don't ask. */
export const heedsPresses = (element: Element | null): boolean =>
  !element ||
  (getComputedStyle(element).pointerEvents !== 'none' && heedsPresses(element.parentElement));
