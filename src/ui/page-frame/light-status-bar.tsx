import { useIsFocused } from 'expo-router';
import { StatusBar } from 'react-native';

/** Time, signal and battery in white, for a dark top. Without it they are dark, as `RootLayout` says. */
export function LightStatusBar() {
  // What covers the page has its own.
  return useIsFocused() ? <StatusBar animated barStyle="light-content" /> : null;
}
