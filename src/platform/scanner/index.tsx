import { Camera, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CameraPermission } from './camera-permission';

export type { CameraPermission } from './camera-permission';
export { readPictureCode } from './read-picture-code';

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
      onBarcodeScanned={({ raw, data }) => {
        // On Android `data` is shortened for some kinds of text.
        const text = raw || data;
        if (text) onCode(text);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
