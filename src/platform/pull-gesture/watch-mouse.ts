/*
 * Feeds left-button drags to the recognizer that also takes the touches. A press that `down`
 * accepts is followed by `move` until `up`, and `pulling` keeps the last answer of `move` for the
 * listeners that hold back scrolling and selecting.
 */
import { followMouse } from '@/platform/mouse-drag/follow-mouse';
import { ignoreClick } from '@/platform/mouse-drag/ignore-click';
import type { PullRecognizer } from './pull-recognizer';

export function watchMouse(scroller: HTMLElement, pull: PullRecognizer, signal: AbortSignal) {
  const press = (down: MouseEvent) => {
    if (down.button !== 0 || hasOwnUse(down, scroller)) return;
    if (!pull.down(down, down.target)) return;

    let pulling = false;
    const move = (event: MouseEvent) => {
      pulling = pull.move(event, event);
      if (pulling) document.getSelection()?.removeAllRanges();
    };
    const release = () => {
      // A press that was no pull must still count as a click.
      if (pull.up(true)) ignoreClick();
    };
    const keep = (event: Event) => {
      if (pulling) event.preventDefault();
    };
    // Browsers take wheel listeners on the window as passive by default, and `preventDefault`
    // would then do nothing.
    const whileHeld = { signal: followMouse(signal, move, release), passive: false };
    window.addEventListener('wheel', keep, whileHeld);
    window.addEventListener('selectstart', keep, whileHeld);
    // Pictures and links would come along with the mouse instead.
    window.addEventListener('dragstart', (event) => event.preventDefault(), whileHeld);
  };
  scroller.addEventListener('mousedown', press, { signal });
}

/** The mouse drags the scroll bar and selects text in fields. */
function hasOwnUse({ target, offsetX }: MouseEvent, scroller: HTMLElement): boolean {
  // With a `clientWidth` of 385, an `offsetX` of 390 lies on the scroll bar.
  if (target === scroller) return offsetX >= scroller.clientWidth;
  return target instanceof Element && !!target.closest('input, textarea, [contenteditable]');
}
