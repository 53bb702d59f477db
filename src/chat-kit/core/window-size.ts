import { Dimensions } from 'react-native';
import { getAppWidth } from '@/platform/app-frame';

/** Of the window, or of the column in it that the app is drawn in. */
export function getWindowSize() {
  return { width: getAppWidth(), height: Dimensions.get('window').height };
}
