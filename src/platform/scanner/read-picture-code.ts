import { Camera } from 'expo-camera';

/** The text of the first QR code in a picture, empty when there is none. Fails when it is no picture. */
export async function readPictureCode(uri: string): Promise<string> {
  const [code] = await Camera.scanFromURLAsync(uri, ['qr']);
  return code?.data ?? '';
}
