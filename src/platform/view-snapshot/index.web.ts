import type { View } from 'react-native';

/** Sharp on paper too, whatever the screen. */
const PIXELS_PER_POINT = 4;

/**
 * Gives the address of a PNG picture of the view. A page can't take pictures of itself: only the
 * view's background is painted anew, and the SVG drawings on it.
 */
export async function takeViewSnapshot(view: View): Promise<string> {
  const element = view as unknown as HTMLElement;
  const area = element.getBoundingClientRect();
  const canvas = document.createElement('canvas');
  canvas.width = area.width * PIXELS_PER_POINT;
  canvas.height = area.height * PIXELS_PER_POINT;
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('The view can not be painted');

  pen.fillStyle = getComputedStyle(element).backgroundColor;
  pen.fillRect(0, 0, canvas.width, canvas.height);
  for (const drawing of element.querySelectorAll('svg')) {
    const { left, top, width, height } = drawing.getBoundingClientRect();
    const picture = await toPicture(drawing, width * PIXELS_PER_POINT, height * PIXELS_PER_POINT);
    pen.drawImage(
      picture,
      (left - area.left) * PIXELS_PER_POINT,
      (top - area.top) * PIXELS_PER_POINT,
    );
  }
  return canvas.toDataURL('image/png');
}

/** Draws it in its new size, where enlarging would blur it. */
async function toPicture(drawing: SVGSVGElement, width: number, height: number) {
  const copy = drawing.cloneNode(true) as SVGSVGElement;
  copy.setAttribute('width', `${width}`);
  copy.setAttribute('height', `${height}`);
  const picture = new Image();
  const source = new XMLSerializer().serializeToString(copy);
  picture.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
  await picture.decode();
  return picture;
}
