/*
 * Checks which address an avatar loads and what it shows while there is no picture.
 */
import { act, fireEvent, render } from '@testing-library/react';
import { Avatar } from './avatar';
import { USER_AVATAR_DEFAULT } from './default-avatars';
import { handleImageUrl } from './handle-image-url';

// Only a lower-case .svg ending is swapped for .png, and then the file name alone turns to lower
// case: Art/Face.svg gives Art/face.png.
test.each([
  ['', ''],
  ['avatars/7.png', USER_AVATAR_DEFAULT],
  ['HTTPS://a.test/7.png', 'HTTPS://a.test/7.png'],
  ['https://a.test/Art/Face.svg', 'https://a.test/Art/face.png'],
  ['https://a.test/Face.SVG', 'https://a.test/Face.SVG'],
  ['https://a.test/a.svg/face.jpg', 'https://a.test/a.svg/face.jpg'],
])('loads %s from %s', (address, loaded) => expect(handleImageUrl(address)).toBe(loaded));

test('the default face stands for a picture until it can be loaded', () => {
  const { container, rerender } = render(<Avatar uri="https://a.test/7.png" />);
  const shown = () => [...container.querySelectorAll('img')].map(({ src }) => src);
  expect(shown()).toEqual(['https://a.test/7.png']);
  fireEvent.error(container.querySelectorAll('img')[0]);
  expect(shown()).toEqual([USER_AVATAR_DEFAULT]);
  act(() => window.dispatchEvent(new Event('online')));
  // Back online, the picture is tried again behind the scenes: image 0 is the default face and
  // image 1 the new attempt.
  fireEvent.load(container.querySelectorAll('img')[1]);
  expect(shown()).toEqual(['https://a.test/7.png']);
  rerender(<Avatar />);
  expect(shown()).toEqual([USER_AVATAR_DEFAULT]);
});
