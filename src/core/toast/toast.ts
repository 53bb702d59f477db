import { dispatchToast } from './toast-host-slot';
import { type ToastMessage, ToastVariant } from './toast-message';

const DEFAULT_DURATION_MS = 2500;

type ToastOptions = Partial<Pick<ToastMessage, 'variant' | 'duration'>>;

function show(title: string, options?: ToastOptions & { message?: string }): void {
  dispatchToast({
    title,
    message: options?.message,
    variant: options?.variant ?? ToastVariant.Default,
    duration: options?.duration ?? DEFAULT_DURATION_MS,
  });
}

function showOutcome(title: string, message?: string, options?: ToastOptions): void {
  show(title, { ...options, message });
}

/** The names of the first three tell what happened; they look alike unless a variant is given. */
export const toast = {
  success: showOutcome,
  error: showOutcome,
  info: showOutcome,
  show,
};
