import { useEffect, useEffectEvent, useRef } from 'react';
import type { CameraPermission } from './camera-permission';
import { hasCamera, openCamera, stopCamera } from './page-camera';
import { watchCodes } from './watch-codes';

export type { CameraPermission } from './camera-permission';

const GRANTED: CameraPermission = { granted: true, canAskAgain: false };
const REFUSED: CameraPermission = { granted: false, canAskAgain: false };
const UNDECIDED: CameraPermission = { granted: false, canAskAgain: true };

/** Without a camera there is nothing to ask for: the picture stays black. */
export async function getCameraPermission(): Promise<CameraPermission> {
  if (!(await hasCamera())) return GRANTED;
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' });
    return { granted: GRANTED, denied: REFUSED, prompt: UNDECIDED }[state];
  } catch {
    // Not every browser tells.
    return UNDECIDED;
  }
}

/** A refusal is final, or the page would ask for ever. */
export async function requestCameraPermission(): Promise<CameraPermission> {
  try {
    stopCamera(await openCamera());
    return GRANTED;
  } catch (error) {
    // Any other error tells of a camera that doesn't work.
    const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
    return isRefused ? REFUSED : GRANTED;
  }
}

/** Fills the box around it with what the back camera sees, and reports each code again and again. */
export function ScannerCamera({ onCode }: { onCode: (text: string) => void }) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCode);

  useEffect(() => {
    const watching = new AbortController();
    if (video.current) watchCodes(video.current, (text) => report(text), watching.signal);
    return () => watching.abort();
  }, []);

  return <video aria-hidden autoPlay muted playsInline ref={video} style={FILLING} />;
}

/** The text of the first QR code in a picture, empty when there is none. Fails when it is no picture. */
export async function readPictureCode(uri: string): Promise<string> {
  const { readPicture } = await import('./read-code');
  return readPicture(uri);
}

const FILLING = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
