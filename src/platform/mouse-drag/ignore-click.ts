/** The browser sends a click right after the button went up, also where it ended a drag. */
export function ignoreClick() {
  const ignore = (event: Event) => {
    event.stopPropagation();
    // A link would be followed without its own handler.
    event.preventDefault();
  };
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }));
}
