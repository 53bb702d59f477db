/** Fingers have no double click to go by: browsers count their taps for a shorter time, or not at all. */
const DOUBLE_PRESS_MS = 450;
const SAME_PLACE = 20;

/**
 * Pages change at once in the browser. The second click of a double click would press what came in
 * the place of what the first one pressed, such as the back button of the page below, and its
 * beginning would select the texts there.
 */
export function ignoreStrayClicks() {
  let pressed: Element | null = null;
  /** The last one that wasn't ignored: whoever presses on and on is heard again after a while. */
  let lastClick: MouseEvent | undefined;
  let isSecondTap = false;
  let isLate = false;

  function noteStart(event: PointerEvent) {
    if (!lastClick) return;
    isLate = event.timeStamp - lastClick.timeStamp >= DOUBLE_PRESS_MS;
    isSecondTap =
      event.pointerType === 'touch' &&
      !isLate &&
      Math.hypot(event.clientX - lastClick.clientX, event.clientY - lastClick.clientY) < SAME_PLACE;
  }

  function ignoreStray(event: MouseEvent) {
    const target = event.target as Element;
    const button = target.closest('[tabindex], a');
    // Keys and scripts click without a count; a button that opens the file dialog causes such a one.
    if (event.detail === 0) return;
    const isFirst = isLate || (event.detail === 1 && !isSecondTap);
    if (isFirst) pressed = button;
    if (button !== pressed) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    if (event.type === 'click') lastClick = event;
    if (!isFirst && !button && !takesText(target)) event.preventDefault();
  }

  document.addEventListener('pointerdown', noteStart, true);
  document.addEventListener('mousedown', ignoreStray, true);
  document.addEventListener('click', ignoreStray, true);
}

/** Anywhere else, such as beside a dialog, a double click would select the text that is nearest. */
function takesText(target: Element) {
  const hasText = [...target.childNodes].some(({ nodeType }) => nodeType === Node.TEXT_NODE);
  return hasText || target.matches('input, textarea');
}
