import { pointIn, screenPoint } from './screen-point';
import type { Point, ZoomActions } from './zoom-actions';

/** Wheel points that double the scale. */
const DOUBLING = 70;
/** A mouse's wheel turns in far larger steps than a trackpad's fingers. */
const MAX_STEP = 25;
const PINCH_PAUSE_MS = 150;

/** Browsers report a pinch on a trackpad as a wheel that turns while the control key is held. */
export function watchTrackpad(element: HTMLElement, actions: ZoomActions, signal: AbortSignal) {
  let pinch: { factor: number; from: Point; pause?: ReturnType<typeof setTimeout> } | undefined;

  const turn = (event: WheelEvent) => {
    if (!event.ctrlKey) return;
    event.preventDefault();
    const at = pointIn(element, screenPoint(event));
    if (!pinch) {
      pinch = { factor: 1, from: at };
      actions.startPinch();
    }
    const step = Math.min(MAX_STEP, Math.max(-MAX_STEP, event.deltaY));
    pinch.factor *= 2 ** (-step / DOUBLING);
    actions.pinch({ factor: pinch.factor, from: pinch.from, to: at });
    clearTimeout(pinch.pause);
    pinch.pause = setTimeout(end, PINCH_PAUSE_MS);
  };
  const end = () => {
    pinch = undefined;
    actions.endPinch();
  };

  element.addEventListener('wheel', turn, { signal, passive: false });
}
