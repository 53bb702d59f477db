/*
 * Checks the box that getPreviewSize gives a picture in a window of 375 by 812, with the size
 * taken either from the message or from what is stored locally.
 */
import { StoreName, TUIStore } from '@/platform/im';
import { getPreviewSize } from './preview-size';

const WINDOW = { width: 375, height: 812 };

test.each([
  ['a small picture keeps its size', 'web', [300, 200], [300, 200]],
  ['a wide one is as wide as the window', 'web', [2000, 800], [375, 800]],
  ['a high one is as high', 'web', [300, 3000], [300, 812]],
  ['one of unknown size gets the window', 'web', [0, 0], [375, 812]],
  ['half a size is none', 'web', [300, 0], [375, 812]],
  ['one that was just sent has the size it was picked with', 'own', [0, 0], [120, 90]],
])('%s', (_name, url, [width, height], [boxWidth, boxHeight]) => {
  // The last row's message says 0 by 0, so its 120 by 90 can only come from this map, keyed by the
  // url.
  const sizes = new Map([['own', { width: 120, height: 90 }]]);
  TUIStore.update(StoreName.CUSTOM, 'localImageAndVideoInfo', sizes);
  expect(getPreviewSize({ url, width, height }, WINDOW)).toEqual({
    width: boxWidth,
    height: boxHeight,
  });
});
