/*
 * Looks for, fetches and starts an update through expo-updates, one step per call.
 */
import * as Updates from 'expo-updates';

export const overTheAir = {
  isEnabled: Updates.isEnabled,
  async isUpdateAvailable() {
    return (await Updates.checkForUpdateAsync()).isAvailable;
  },
  async download() {
    await Updates.fetchUpdateAsync();
  },
  reload: Updates.reloadAsync,
};
