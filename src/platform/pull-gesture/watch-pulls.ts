import { PullRecognizer } from './pull-recognizer';
import type { PullSteps } from './pull-steps';
import { watchMouse } from './watch-mouse';

export function watchPulls(scroller: HTMLElement, steps: PullSteps): () => void {
  const pull = new PullRecognizer(scroller, steps);
  const watching = new AbortController();
  const { signal } = watching;
  // Otherwise the browser draws an edge glow of its own, or reloads the page.
  scroller.style.overscrollBehaviorY = 'none';

  const lift = () => pull.up(true);
  const cancel = () => pull.up(false);
  scroller.addEventListener(
    'touchstart',
    ({ target, touches }) => {
      if (touches.length > 1) return cancel();
      pull.down(touches[0], target);
      // A row that leaves the page under the finger still gets the touch's events, and nobody else does.
      target?.addEventListener('touchend', lift, { signal, once: true });
      target?.addEventListener('touchcancel', cancel, { signal, once: true });
    },
    { signal, passive: true },
  );
  scroller.addEventListener('touchmove', (event) => pull.move(event.touches[0], event), {
    signal,
    passive: false,
  });
  watchMouse(scroller, pull, signal);

  return () => {
    cancel();
    watching.abort();
  };
}
