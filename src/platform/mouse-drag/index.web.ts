import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';
import { slideTo } from '@/platform/motion/index.web';
import { MotionValue } from '@/platform/motion/motion-value';
import { ignoreClick } from './ignore-click';

/** A press that moves less is a click. */
const CLICK_SLOP = 5;
/** Added to the pages that were dragged past: a sixth of one is enough to turn it. */
const PAGE_HELP = 1 / 3;
const SLIDE_MS = 250;

/**
 * Lets a mouse drag a paged horizontal scroll view, as a finger does without help. `onHold` hears when
 * the button goes down and up.
 */
export function useMouseDrag(
  scroller: RefObject<ScrollView | null>,
  onHold?: (held: boolean) => void,
): void {
  const tellHold = useEffectEvent((held: boolean) => onHold?.(held));
  useEffect(() => {
    const element: unknown = scroller.current;
    if (element instanceof HTMLElement) return watchMouse(element, tellHold);
  }, [scroller]);
}

function watchMouse(element: HTMLElement, onHold: (held: boolean) => void): () => void {
  const position = new MotionValue(element.scrollLeft);
  const unfollow = MotionValue.follow(() => {
    element.scrollLeft = position.value;
  });
  let pressed = new AbortController();

  const press = (down: MouseEvent) => {
    if (down.button !== 0) return;
    onHold(true);
    let from = down.clientX;
    let start: number | undefined;

    const move = ({ clientX }: MouseEvent) => {
      if (start === undefined) {
        if (Math.abs(clientX - from) < CLICK_SLOP) return;
        from = clientX;
        start = element.scrollLeft;
        // Snapping would hold every step back on its page.
        element.style.scrollSnapType = 'none';
      }
      position.value = start + from - clientX;
    };
    const release = () => {
      pressed.abort();
      if (start !== undefined) {
        ignoreClick();
        const width = element.clientWidth;
        const pages = (element.scrollLeft - start) / width;
        const turned = Math.round(pages + Math.sign(pages) * PAGE_HELP);
        slideTo(position, (Math.round(start / width) + turned) * width, SLIDE_MS, () => {
          element.style.scrollSnapType = '';
        });
      }
      onHold(false);
    };
    pressed = new AbortController();
    const { signal } = pressed;
    window.addEventListener('mousemove', move, { signal });
    window.addEventListener('mouseup', release, { signal });
    window.addEventListener('blur', release, { signal });
  };
  // Pictures would come along with the mouse instead.
  const keepPicture = (event: Event) => event.preventDefault();

  element.addEventListener('mousedown', press);
  element.addEventListener('dragstart', keepPicture);
  return () => {
    pressed.abort();
    position.stop();
    unfollow();
    element.removeEventListener('mousedown', press);
    element.removeEventListener('dragstart', keepPicture);
  };
}
