export { AccentToast } from './accent-toast';
export { AppToastHost } from './app-toast-host';
export { DefaultToast } from './default-toast';
export { FeedbackProvider } from './feedback-provider';
export { ToastLayer } from './toast-layer';
