/*
 * Sorts an element's touches into one-finger presses and pinches. A single finger goes to the
 * shared press; a second one cancels that press and begins a pinch, which lasts until fewer than
 * two fingers are left. Only fingers that began on the element count.
 */
import type { Press } from './press';
import { pointIn, screenPoint } from './screen-point';
import type { Point, ZoomActions } from './zoom-actions';

export function watchTouches(
  element: HTMLElement,
  press: Press,
  actions: ZoomActions,
  signal: AbortSignal,
) {
  let pinchStart: { span: number; middle: Point } | undefined;

  const middleOf = ([a, b]: Point[]) =>
    pointIn(element, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

  // Also runs when a finger joins or leaves a pinch, so `startPinch` can come several times before
  // one `endPinch`.
  const takeHold = (fingers: Point[]) => {
    press.cancel();
    pinchStart = { span: spanOf(fingers), middle: middleOf(fingers) };
    actions.startPinch();
  };

  const letGo = () => {
    if (pinchStart) actions.endPinch();
    pinchStart = undefined;
  };

  const watch = (
    type: 'touchstart' | 'touchmove' | 'touchend',
    handle: (fingers: Point[], event: TouchEvent) => void,
  ) =>
    element.addEventListener(
      type,
      (event) => handle(Array.from(event.targetTouches, screenPoint), event),
      { signal, passive: false },
    );

  watch('touchstart', (fingers, event) => {
    if (fingers.length === 1) return press.down(fingers[0]);
    // While a page is being turned, the browser leaves no finger to the script.
    if (!event.cancelable) return press.cancel();
    event.preventDefault();
    takeHold(fingers);
  });

  watch('touchmove', (fingers, event) => {
    // What isn't held back turns the page.
    if (event.cancelable && (pinchStart || actions.canPan.value)) event.preventDefault();
    // The finger left over from a pinch lands here too, but the press was cancelled and ignores
    // it.
    if (!pinchStart) return press.move(fingers[0]);
    // Fingers 100 apart at the start and 150 now give 1.5, counted from the start and not from the
    // last move.
    const factor = spanOf(fingers) / pinchStart.span;
    actions.pinch({ factor, from: pinchStart.middle, to: middleOf(fingers) });
  });

  watch('touchend', (fingers, event) => {
    // Mouse events would follow a tap.
    if (event.cancelable) event.preventDefault();
    // From three fingers to two, span and middle are measured anew, or the picture would jump.
    if (fingers.length > 1) takeHold(fingers);
    else if (pinchStart) letGo();
    else press.up();
  });

  element.addEventListener(
    'touchcancel',
    () => {
      press.cancel();
      letGo();
    },
    { signal },
  );
}

function spanOf([a, b]: Point[]): number {
  // At least 1, so that two fingers on one point never cause a division by zero.
  return Math.max(1, Math.hypot(a.x - b.x, a.y - b.y));
}
