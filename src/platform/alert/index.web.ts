export type { AlertButton, AlertOptions } from './alert-button';
export { AlertHost } from './alert-host';
export { showAlert } from './alert-queue';
