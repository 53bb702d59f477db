/** A browser gets the newest build with every load. */
export const overTheAir = {
  isEnabled: false,
  async isUpdateAvailable() {
    return false;
  },
  async download() {},
  async reload() {
    window.location.reload();
  },
};
