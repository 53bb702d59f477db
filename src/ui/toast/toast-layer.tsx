import { useEffect, useId, useSyncExternalStore } from 'react';
import { addToastLayer, getTopLayer, subscribeToToasts } from './toast-display';
import { ToastView } from './toast-view';

/** Last child of every modal: a modal's window lies above the root view's own toasts. */
export function ToastLayer() {
  const id = useId();
  const topLayer = useSyncExternalStore(subscribeToToasts, getTopLayer);
  useEffect(() => addToastLayer(id), [id]);
  return topLayer === id ? <ToastView /> : null;
}
