import { UIManager } from 'react-native';

/**
 * The browser takes the focus from a button whose page is covered. When that page is back in front,
 * the next press of Tab would begin at its top again.
 */
export function keepPageFocus() {
  const hadRing = new WeakMap<EventTarget, boolean>();
  const lost = new ResizeObserver((entries) => {
    for (const { target, contentRect } of entries) {
      if (contentRect.width === 0 || !(target instanceof HTMLElement)) continue;
      lost.unobserve(target);
      if (document.activeElement !== document.body) continue;
      // Whoever has typed meanwhile would else see the ring around what a finger has pressed.
      target.focus({ preventScroll: true, focusVisible: hadRing.get(target) });
    }
  });
  const noteRing = ({ target }: FocusEvent) => {
    if (target instanceof HTMLElement) hadRing.set(target, target.matches(':focus-visible'));
  };
  const noteLoss = ({ target }: FocusEvent) => {
    // A field would bring up a phone's keyboard.
    if (!(target instanceof HTMLElement) || target.matches('input, textarea')) return;
    // Whatever is covered has no size.
    if (target.isConnected && target.getClientRects().length === 0) lost.observe(target);
  };
  document.addEventListener('focusin', noteRing);
  document.addEventListener('focusout', noteLoss);
  return () => {
    document.removeEventListener('focusin', noteRing);
    document.removeEventListener('focusout', noteLoss);
    lost.disconnect();
  };
}

/**
 * A window that closes gives the focus back to what opened it. react-native-web would also scroll there,
 * away from the part of a long picture that was pressed.
 */
export function keepPageBelowWindows() {
  const focus = (element: HTMLElement) => element.focus({ preventScroll: true });
  Object.assign(UIManager, { focus });
}

/** Bars lie over the ends of long pages, and the browser moves a focused button only as far as beneath them. */
export function showFocused() {
  const focused = document.activeElement;
  const scroller = focused && findScroller(focused);
  if (!scroller) return;
  const { left, top, width, height } = focused.getBoundingClientRect();
  const isCovered = [top + 1, top + height - 1].some((y) => {
    const front = document.elementFromPoint(left + width / 2, y);
    return front !== null && !scroller.contains(front);
  });
  if (isCovered) focused.scrollIntoView({ block: 'center' });
}

function findScroller(element: Element): Element | null {
  const parent = element.parentElement;
  if (!parent) return null;
  const canScroll =
    parent.scrollHeight > parent.clientHeight &&
    ['auto', 'scroll'].includes(getComputedStyle(parent).overflowY);
  return canScroll ? parent : findScroller(parent);
}
