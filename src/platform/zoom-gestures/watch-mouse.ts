import { followMouse } from '@/platform/mouse-drag/follow-mouse';
import type { Press } from './press';
import { screenPoint } from './screen-point';
import type { ZoomActions } from './zoom-actions';

export function watchMouse(
  element: HTMLElement,
  press: Press,
  actions: ZoomActions,
  signal: AbortSignal,
) {
  const down = (event: MouseEvent) => {
    if (event.button !== 0) return;
    // The browser would mark the picture like a text.
    event.preventDefault();
    // Else the list around would turn the page by the same drag.
    if (actions.canPan.value) event.stopPropagation();
    press.down(screenPoint(event));
    followMouse(
      signal,
      (move) => press.move(screenPoint(move)),
      () => press.up(),
    );
  };
  element.addEventListener('mousedown', down, { signal });
}
