import { ignoreClick } from '@/platform/mouse-drag/ignore-click';
import { type Moment, recent, velocityOf } from '@/platform/mouse-drag/trail';
import { SWIPE_SLOP, type SwipeSteps } from './swipe-steps';

/** Follows one press of a finger or the mouse to its end, also outside of `element`. */
export function followSwipe(down: PointerEvent, element: HTMLElement, steps: SwipeSteps) {
  const end = new AbortController();
  let isSwiping = false;
  const momentOf = ({ clientX, clientY }: PointerEvent): Moment => ({
    x: clientX,
    y: clientY,
    time: performance.now(),
  });
  let trail = [momentOf(down)];
  let lastX = down.clientX;

  const leave = () => {
    end.abort();
    steps.leave();
  };

  const move = (event: PointerEvent) => {
    const { clientX, clientY, buttons } = event;
    // The button may have gone up where the page can't hear it.
    if (buttons === 0) return release();
    if (!isSwiping) {
      const aside = Math.abs(clientX - down.clientX);
      const along = Math.abs(clientY - down.clientY);
      if (Math.max(aside, along) < SWIPE_SLOP) return;
      if (aside <= along) return leave();
      isSwiping = true;
      steps.start();
      // The kit lets go of a pressed button when its surroundings scroll.
      element.dispatchEvent(new Event('scroll'));
    } else {
      steps.move(clientX - lastX);
    }
    lastX = clientX;
    trail = [...recent(trail), momentOf(event)];
  };

  const release = () => {
    if (!isSwiping) return leave();
    end.abort();
    ignoreClick();
    steps.end(velocityOf(recent(trail)).x);
  };

  // The browser scrolls the list with this finger.
  const cancel = () => {
    if (!isSwiping) return leave();
    end.abort();
    steps.end(0);
  };

  const watch = (type: 'pointermove' | 'pointerup' | 'pointercancel', heed: typeof move) =>
    window.addEventListener(type, (event) => event.pointerId === down.pointerId && heed(event), {
      signal: end.signal,
    });
  watch('pointermove', move);
  watch('pointerup', release);
  watch('pointercancel', cancel);
}
