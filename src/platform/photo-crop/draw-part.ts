import type { findPart } from './crop-pose';
import type { PhotoCrop } from './photo-crop';

/** Draws a part of the photo anew in the wanted size, and gives the address of the new picture. */
export function drawPart(
  photo: HTMLImageElement,
  { left, top, ...part }: ReturnType<typeof findPart>,
  { width, height, quality }: PhotoCrop,
): Promise<string> {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  if (pen) {
    // What one can see through would become black.
    pen.fillStyle = '#FFFFFF';
    pen.fillRect(0, 0, width, height);
    pen.imageSmoothingQuality = 'high';
    pen.drawImage(photo, left, top, part.width, part.height, 0, 0, width, height);
  }
  return new Promise((resolve, reject) => {
    const give = (file: Blob | null) =>
      file ? resolve(URL.createObjectURL(file)) : reject(new Error('The photo can not be drawn'));
    canvas.toBlob(give, 'image/jpeg', quality);
  });
}
