/**
 * Calls the listener each time the person comes back to this window. Its focus tells that, not its
 * visibility: a window beside another one stays visible, and the clipboard is closed without focus.
 */
export function onForeground(listener: () => void): () => void {
  window.addEventListener('focus', listener);
  return () => window.removeEventListener('focus', listener);
}
