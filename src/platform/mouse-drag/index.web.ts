import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';
import { slideTo } from '@/platform/motion/index.web';
import { MotionValue } from '@/platform/motion/motion-value';
import { followMouse } from './follow-mouse';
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
  const watching = new AbortController();
  const { signal } = watching;

  const press = (down: MouseEvent) => {
    if (down.button !== 0) return;
    onHold(true);
    let from = down.clientX;
    let start: number | undefined;

    const move = ({ clientX, clientY }: MouseEvent) => {
      if (start === undefined) {
        const aside = Math.abs(clientX - from);
        // A list around may be pulled down by the same drag.
        if (aside < CLICK_SLOP || aside < Math.abs(clientY - down.clientY)) return;
        from = clientX;
        start = element.scrollLeft;
        // Snapping would hold every step back on its page.
        element.style.scrollSnapType = 'none';
      }
      position.value = start + from - clientX;
    };
    const release = () => {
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
    followMouse(signal, move, release);
  };

  element.addEventListener('mousedown', press, { signal });
  // Pictures would come along with the mouse instead.
  element.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => {
    watching.abort();
    position.stop();
    unfollow();
  };
}
