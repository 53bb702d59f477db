/**
 * Calls the listener each time the person comes back to this window. Its focus tells that, not its
 * visibility: a window beside another one stays visible, and the clipboard is closed without focus.
 */
export function onForeground(listener: () => void): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  // The focus also goes to web pages in frames, and comes back from there without a return.
  let isInFrame = false;
  const leaveFrame = () => {
    isInFrame = false;
  };
  const blur = () => {
    isInFrame = document.hasFocus();
  };
  const focus = () => {
    if (!isInFrame) listener();
    leaveFrame();
  };
  window.addEventListener('blur', blur, { signal });
  window.addEventListener('focus', focus, { signal });
  // Whoever leaves from within a frame changes no focus here.
  document.addEventListener('visibilitychange', leaveFrame, { signal });
  const stopWaking = onKeptPageShown(listener);
  return () => {
    listening.abort();
    stopWaking();
  };
}

/**
 * Calls the listener when the back button brings a page that the browser has kept since it was left.
 * Safari tells it neither of a focus nor of what has changed in the store meanwhile.
 */
export function onKeptPageShown(listener: () => void): () => void {
  const listen = ({ persisted }: PageTransitionEvent) => persisted && listener();
  window.addEventListener('pageshow', listen);
  return () => window.removeEventListener('pageshow', listen);
}
