import type { ToastMessage } from './toast-message';

type ToastHandler = (message: ToastMessage) => void;

let currentHandler: ToastHandler | null = null;

export function registerToastHandler(handler: ToastHandler): void {
  currentHandler = handler;
}

export function unregisterToastHandler(): void {
  currentHandler = null;
}

/** Without a host on screen the toast is lost, on purpose: nothing is queued. */
export function dispatchToast(message: ToastMessage): void {
  currentHandler?.(message);
}
