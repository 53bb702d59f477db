/*
 * Checks, against a mocked image picker, when the library opens and which picked files are given
 * back. The table walks the permission steps for a single and a multiple pick; the second test
 * fills the list of recent picks until the oldest falls out. That list lives in the module and is
 * not reset, so the table's picks still count in the second test.
 */
import {
  getMediaLibraryPermissionsAsync,
  launchImageLibraryAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { releaseAddress } from '@/platform/files';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { pickMultipleImages, pickSingleImage } from '@/services/uploads';

jest.mock('expo-image-picker');
jest.mock('@/services/explain-before-permission');
jest.mock('@/platform/files');

const permission = (granted: boolean) => ({ granted }) as never;
const picked = (uri: string) => ({ uri, width: 4, height: 3, fileName: '1.png' });

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({
    canceled: false,
    assets: ['blob:1', 'blob:2', 'blob:3'].map(picked),
  });
});

// The columns after the name: granted before, explanation agreed to, granted when asked, library
// opens. In the second row the request would be granted, but it must not be made.
test.each([
  ['granted before', true, false, false, true],
  ['an explanation that is refused', false, false, true, false],
  ['a refused permission', false, true, false, false],
  ['a permission that is given now', false, true, true, true],
])('%s', async (_name, before, agreed, now, opens) => {
  jest.mocked(getMediaLibraryPermissionsAsync).mockResolvedValue(permission(before));
  jest.mocked(explainBeforePermission).mockResolvedValue(agreed);
  jest.mocked(requestMediaLibraryPermissionsAsync).mockResolvedValue(permission(now));

  expect(await pickSingleImage()).toEqual(opens ? picked('blob:1') : undefined);
  // The mock hands back three files whatever the limit, so a length of 2 shows that the result is
  // cut.
  expect(await pickMultipleImages(2)).toHaveLength(opens ? 2 : 0);
  expect(launchImageLibraryAsync).toHaveBeenCalledTimes(opens ? 2 : 0);
  expect(explainBeforePermission).toHaveBeenCalledTimes(before ? 0 : 2);
  expect(requestMediaLibraryPermissionsAsync).toHaveBeenCalledTimes(agreed ? 2 : 0);
});

test('the files of the newest picks stay, and the oldest are given back', async () => {
  jest.mocked(getMediaLibraryPermissionsAsync).mockResolvedValue(permission(true));
  const pick = async (pictures: string[]) => {
    const assets = pictures.map(picked);
    jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
    await pickMultipleImages();
  };
  const released = () => jest.mocked(releaseAddress).mock.calls.map(([uri]) => uri);

  await pick(['blob:field', 'blob:drone']);
  // The two opening rows of the table made 4 picks, so field and drone are pick 5 and this loop
  // ends at 54: picks 1 to 4 are out, 5 to 54 remain. One more pushes out pick 5.
  for (let count = 1; count < 50; count++) await pick([`blob:later ${count}`]);
  expect(released()).not.toContain('blob:field');
  await pick(['blob:last']);
  expect(released().slice(-2)).toEqual(['blob:field', 'blob:drone']);
});
