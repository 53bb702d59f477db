import { Linking } from 'react-native';

/** Hands the address to whatever opens it on this phone; fails when nothing does. */
export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** Opens this app's page in the system settings. */
export function openAppSettings(): Promise<void> {
  return Linking.openSettings();
}
