import { useIsFocused } from 'expo-router';
import { StatusBar } from 'react-native';

/** Light system icons for a dark top, only while this screen is the one in front. */
export function LightStatusBar() {
  return useIsFocused() ? <StatusBar barStyle="light-content" /> : null;
}
