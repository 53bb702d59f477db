/**
 * Pages change at once in the browser. The second click of a double click would press what came in
 * the place of what the first one pressed, such as the back button of the page below, and its
 * beginning would select the texts there.
 */
export function ignoreStrayClicks() {
  let pressed: Element | null = null;

  function ignoreStray(event: MouseEvent) {
    // Keys and scripts click without a count; a button that opens the file dialog causes such a one.
    if (event.detail === 0) return;
    const button = (event.target as Element).closest('[tabindex], a');
    if (event.detail <= 1) pressed = button;
    else if (button !== pressed) {
      event.preventDefault();
      event.stopPropagation();
    }
  }

  document.addEventListener('mousedown', ignoreStray, true);
  document.addEventListener('click', ignoreStray, true);
}
