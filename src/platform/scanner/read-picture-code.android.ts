import BarcodeScanning, { BarcodeFormat } from '@react-native-ml-kit/barcode-scanning';

/**
 * `expo-camera` reads pictures only on phones with Google's app store, which most Chinese ones lack.
 * This library does without; `package.json` keeps it out of the iOS app.
 */
export async function readPictureCode(uri: string): Promise<string> {
  const codes = await BarcodeScanning.scan(uri);
  return codes.find(({ format }) => format === BarcodeFormat.QR_CODE)?.value ?? '';
}
