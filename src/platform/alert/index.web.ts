export type { AlertButton } from './alert-button';
export { AlertHost } from './alert-host';
export { showAlert } from './alert-queue';
