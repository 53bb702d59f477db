import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * Gives the address of a PNG picture of the view, as sharp as the screen. The view must not be
 * `collapsable`, or the system has none to take.
 */
export function takeViewSnapshot(view: View): Promise<string> {
  return captureRef(view, { format: 'png' });
}
