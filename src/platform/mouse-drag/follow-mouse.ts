const LEFT_BUTTON = 1;

/**
 * Follows a pressed mouse, also outside of what was pressed, until its button is up or `signal` ends
 * it. Gives a signal of that end.
 */
export function followMouse(
  signal: AbortSignal,
  onMove: (event: MouseEvent) => void,
  onRelease: () => void,
): AbortSignal {
  const end = new AbortController();
  const whileHeld = { signal: end.signal };
  const release = () => {
    end.abort();
    onRelease();
  };
  const move = (event: MouseEvent) => {
    // The button may have gone up where the page can't hear it.
    if (event.buttons & LEFT_BUTTON) onMove(event);
    else release();
  };
  window.addEventListener('mousemove', move, whileHeld);
  window.addEventListener('mouseup', release, whileHeld);
  signal.addEventListener('abort', () => end.abort(), whileHeld);
  passOverFrames(end.signal);
  return end.signal;
}

/** Frames, such as those of rich text, would keep to themselves that the button goes up above them. */
function passOverFrames(signal: AbortSignal) {
  for (const { style } of document.querySelectorAll('iframe')) {
    const { pointerEvents } = style;
    style.pointerEvents = 'none';
    signal.addEventListener('abort', () => {
      style.pointerEvents = pointerEvents;
    });
  }
}
