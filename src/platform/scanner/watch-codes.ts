import { openCamera, stopCamera } from './page-camera';

/** Often enough to seem immediate, and seldom enough to keep a phone cool. */
const PAUSE_MS = 200;

/** Shows the camera in the element, and reports the code that it sees until the signal comes. */
export async function watchCodes(
  video: HTMLVideoElement,
  report: (text: string) => void,
  signal: AbortSignal,
) {
  const stream = await openCamera().catch(() => undefined);
  if (!stream) return;
  // It may also arrive after the page was left.
  if (signal.aborted) {
    stopCamera(stream);
    return;
  }
  signal.addEventListener('abort', () => stopCamera(stream));
  video.srcObject = stream;

  while (!signal.aborted) {
    const text = document.hidden ? '' : await readFrame(video);
    if (text && !signal.aborted) report(text);
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}

async function readFrame(video: HTMLVideoElement): Promise<string> {
  try {
    const reader = await import('./read-code');
    return reader.readFrame(video);
  } catch {
    // The reader couldn't be loaded; the next frame tries again.
    return '';
  }
}
