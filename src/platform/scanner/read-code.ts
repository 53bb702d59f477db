// Its last release is from 2021. `qr` 0.7.2 is alive, smaller and quicker, but misses two in five codes
// that are photographed a little from the side.
import jsQR from 'jsqr';

/** Of the longest side, in pixels: the coarse look is quick, and finds what a fine one is confused by. */
const PICTURE_SIDES = [600, 1200, 2400];
const FRAME_SIDE = 640;

/** Some white around them lets codes that reach the picture's edge be read more surely. */
const MARGIN = 24;

interface Part {
  left: number;
  top: number;
  width: number;
  height: number;
}

export async function readPicture(uri: string): Promise<string> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
  const whole = { left: 0, top: 0, width: picture.naturalWidth, height: picture.naturalHeight };
  for (const side of PICTURE_SIDES) {
    const text = readPart(picture, whole, side);
    if (text) return text;
  }
  return '';
}

/** Looks at the square in the middle, where people hold the code. */
export function readFrame(video: HTMLVideoElement): string {
  const { videoWidth, videoHeight } = video;
  const side = Math.min(videoWidth, videoHeight);
  if (side === 0) return '';
  const left = (videoWidth - side) / 2;
  const top = (videoHeight - side) / 2;
  return readPart(video, { left, top, width: side, height: side }, FRAME_SIDE);
}

function readPart(source: CanvasImageSource, part: Part, longestSide: number): string {
  const share = longestSide / Math.max(part.width, part.height);
  const canvas = document.createElement('canvas');
  canvas.width = roundUp(part.width * share + 2 * MARGIN);
  canvas.height = roundUp(part.height * share + 2 * MARGIN);
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) return '';
  pen.fillStyle = '#FFFFFF';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.imageSmoothingQuality = 'high';
  pen.translate(MARGIN, MARGIN);
  pen.scale(share, share);
  pen.drawImage(source, -part.left, -part.top);
  const { data } = pen.getImageData(0, 0, canvas.width, canvas.height);
  const code = jsQR(data, canvas.width, canvas.height, { inversionAttempts: 'dontInvert' });
  // Else Safari keeps the memory of each canvas for a while.
  canvas.width = 0;
  return code?.data ?? '';
}

/** The reader works in blocks of eight pixels and spoils the picture's edges with half ones. */
const roundUp = (length: number) => Math.ceil(length / 8) * 8;
