import { ignoreClick } from '@/platform/mouse-drag/ignore-click';
import type { PullRecognizer } from './pull-recognizer';

const LEFT_BUTTON = 1;

export function watchMouse(scroller: HTMLElement, pull: PullRecognizer, signal: AbortSignal) {
  const press = (down: MouseEvent) => {
    if (down.button !== 0 || hasOwnUse(down, scroller)) return;
    if (!pull.down(down, down.target)) return;

    const held = new AbortController();
    const whileHeld = { signal: held.signal, passive: false };
    let pulling = false;
    const release = () => {
      held.abort();
      if (pull.up(true)) ignoreClick();
    };
    const move = (event: MouseEvent) => {
      // The button may have gone up where the page can't hear it.
      if (!(event.buttons & LEFT_BUTTON)) return release();
      pulling = pull.move(event, event);
      if (pulling) document.getSelection()?.removeAllRanges();
    };
    const keep = (event: Event) => {
      if (pulling) event.preventDefault();
    };
    window.addEventListener('mousemove', move, whileHeld);
    window.addEventListener('mouseup', release, whileHeld);
    window.addEventListener('wheel', keep, whileHeld);
    window.addEventListener('selectstart', keep, whileHeld);
    // Pictures and links would come along with the mouse instead.
    window.addEventListener('dragstart', (event) => event.preventDefault(), whileHeld);
    signal.addEventListener('abort', release, whileHeld);
  };
  scroller.addEventListener('mousedown', press, { signal });
}

/** The mouse drags the scroll bar and selects text in fields. */
function hasOwnUse({ target, offsetX }: MouseEvent, scroller: HTMLElement): boolean {
  if (target === scroller) return offsetX >= scroller.clientWidth;
  return target instanceof Element && !!target.closest('input, textarea, [contenteditable]');
}
