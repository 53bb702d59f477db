import { AndroidHaptics, performAndroidHapticsAsync, selectionAsync } from 'expo-haptics';
import { Platform } from 'react-native';

/** A light tick under the finger, where the phone has one. */
export function hapticTick(): void {
  const tick =
    Platform.OS === 'android'
      ? performAndroidHapticsAsync(AndroidHaptics.Segment_Tick)
      : selectionAsync();
  tick.catch(() => {});
}
