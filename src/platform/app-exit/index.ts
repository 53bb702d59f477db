import { BackHandler, Platform } from 'react-native';

/** No app can end itself on an iPhone. */
export const canExitApp = Platform.OS !== 'ios';

export function exitApp() {
  BackHandler.exitApp();
}
