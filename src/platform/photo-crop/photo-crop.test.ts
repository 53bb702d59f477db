/*
 * Checks the crop arithmetic on plain numbers, then the phones' flow with the picker and the image
 * manipulator mocked. The second test reads the first call that the shared `mockWork` recorded, so
 * nothing may crop before it.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';
import { coverFrame, findPart, movePhoto, zoomPhoto } from './crop-pose';

jest.mock('expo-image-picker');
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: () => mockWork },
  SaveFormat: { JPEG: 'jpeg' },
}));

const mockImage = { saveAsync: async () => ({ uri: 'file:///small.jpg' }), release() {} };
const mockWork = {
  crop: jest.fn().mockReturnThis(),
  resize: jest.fn().mockReturnThis(),
  renderAsync: async () => mockImage,
  release() {},
};

const { pickCroppedPhoto } = jest.requireActual<typeof import('./index')>('./index.ts');

const PHOTO = { width: 1200, height: 600 };
const FRAME = { width: 300, height: 300 };

test('what the frame shows is cut out, and no edge of the photo ever comes into it', () => {
  const start = coverFrame(PHOTO, FRAME);
  // Covering the frame takes a scale of 0.5, so it shows 600 by 600 photo pixels, with left at
  // (1200 - 600) / 2 = 300.
  expect(findPart(start, PHOTO, FRAME)).toEqual({ left: 300, top: 0, width: 600, height: 600 });

  // The pull stops at the photo's left edge; the height fits exactly, so 50 down moves nothing.
  const pulled = movePhoto(start, { x: 9999, y: 50 }, PHOTO, FRAME);
  expect(findPart(pulled, PHOTO, FRAME)).toEqual({ left: 0, top: 0, width: 600, height: 600 });

  // The frame's left edge stays where it is, as the fingers are there.
  const close = zoomPhoto(start, 2, { x: -150, y: 0 }, PHOTO, FRAME);
  // Scale 1 shows 300 by 300 pixels, with top at (600 - 300) / 2 = 150.
  expect(findPart(close, PHOTO, FRAME)).toEqual({ left: 300, top: 150, width: 300, height: 300 });
  const away = zoomPhoto(close, 0.01, { x: 0, y: 0 }, PHOTO, FRAME);
  // The scale stops at 0.5, where the photo still covers the frame.
  expect(findPart(away, PHOTO, FRAME)).toMatchObject({ top: 0, width: 600, height: 600 });
});

test('phones bring what the system has cropped to the wanted shape and size', async () => {
  const launch = jest.mocked(launchImageLibraryAsync);
  const crop = { width: 400, height: 200, circular: false, quality: 0.8 };

  launch.mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await pickCroppedPhoto(crop)).toBeUndefined();

  // iOS crops squares only.
  const square = { uri: 'file:///square.jpg', width: 999, height: 999 };
  launch.mockResolvedValueOnce({ canceled: false, assets: [square] });
  expect(await pickCroppedPhoto(crop)).toBe('file:///small.jpg');
  const [[{ originY, height, ...row }]] = mockWork.crop.mock.calls;
  expect(row).toEqual({ originX: 0, width: 999 });
  // A 2:1 cut is 499.5 high, from 249.75 to 749.25; the bound leaves room for rounding.
  expect(originY + height).toBeLessThanOrEqual(750);
  expect(mockWork.resize).toHaveBeenCalledWith({ width: 400, height: 200 });
});
