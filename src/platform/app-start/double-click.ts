/**
 * Pages change at once in the browser. The second click of a double click would press what came in
 * the place of what the first one pressed, such as the back button of the page below.
 */
export function ignoreStrayClicks() {
  let pressed: Element | null = null;
  document.addEventListener(
    'click',
    (event) => {
      const button = (event.target as Element).closest('[tabindex], a');
      if (event.detail <= 1) pressed = button;
      else if (button !== pressed) {
        event.preventDefault();
        event.stopPropagation();
      }
    },
    true,
  );
}
