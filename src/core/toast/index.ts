export { loading } from '@/core/loading';
export { toast } from './toast';
export { dispatchToast, registerToastHandler, unregisterToastHandler } from './toast-host-slot';
export { type ToastMessage, ToastVariant } from './toast-message';
