/** A browser gets the newest build with every load. */
export const overTheAir = {
  isEnabled: false,
  async isUpdateAvailable() {
    return false;
  },
  async download() {},
  /** Fails without the server, since the browser's own error page would have no way back. */
  async reload() {
    const { ok, status } = await fetch(window.location.href, { cache: 'no-store' });
    if (!ok) throw new Error(`The app's server answered with ${status}`);
    window.location.reload();
  },
};
