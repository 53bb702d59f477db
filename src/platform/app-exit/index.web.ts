export const canExitApp: boolean = true;

/** Only windows that a script opened can be closed by one; any other leaves for an empty page. */
export function exitApp() {
  window.close();
  window.location.replace('about:blank');
}
