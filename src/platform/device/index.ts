import { brand } from 'expo-device';

/** The maker's brand as the phone reports it; empty when it reports none. */
export function getDeviceBrand(): string {
  return brand ?? '';
}
