import { type BarcodeScanningResult, Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CameraPermission } from './camera-permission';

export type { CameraPermission } from './camera-permission';

export function getCameraPermission(): Promise<CameraPermission> {
  return Camera.getCameraPermissionsAsync();
}

export function requestCameraPermission(): Promise<CameraPermission> {
  return Camera.requestCameraPermissionsAsync();
}

/** Fills the box around it with what the back camera sees, and reports each code again and again. */
export function ScannerCamera({ onCode }: { onCode: (text: string) => void }) {
  return (
    <CameraView
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      facing="back"
      onBarcodeScanned={(code) => {
        const text = textOf(code);
        if (text) onCode(text);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** The text of the first QR code in a picture, empty when there is none. Fails when it is no picture. */
export async function readPictureCode(uri: string): Promise<string> {
  const [code] = await Camera.scanFromURLAsync(uri, ['qr']);
  return code ? textOf(code) : '';
}

/** Android gives some texts in a shortened form beside the one in the code. */
const textOf = ({ raw, data }: BarcodeScanningResult) => raw || data || '';
