import { act, fireEvent, render } from '@testing-library/react';
import { Avatar } from './avatar';
import { USER_AVATAR_DEFAULT } from './default-avatars';
import { handleImageUrl } from './handle-image-url';

test.each([
  ['', ''],
  ['avatars/7.png', USER_AVATAR_DEFAULT],
  ['HTTPS://a.test/7.png', 'HTTPS://a.test/7.png'],
  ['https://a.test/Art/Face.svg', 'https://a.test/Art/face.png'],
  ['https://a.test/Face.SVG', 'https://a.test/Face.SVG'],
  ['https://a.test/a.svg/face.jpg', 'https://a.test/a.svg/face.jpg'],
])('loads %s from %s', (address, loaded) => expect(handleImageUrl(address)).toBe(loaded));

test('a picture that fails gives way to the default face, and that to none for a while', () => {
  const { container, rerender } = render(<Avatar uri="https://a.test/gone.png" />);
  const picture = () => container.querySelector('img') as HTMLImageElement;
  expect(picture().src).toBe('https://a.test/gone.png');
  fireEvent.error(picture());
  expect(picture().src).toBe(USER_AVATAR_DEFAULT);
  fireEvent.error(picture());
  expect(picture()).toBeNull();
  act(() => window.dispatchEvent(new Event('online')));
  expect(picture().src).toBe('https://a.test/gone.png');
  fireEvent.error(picture());
  fireEvent.error(picture());
  rerender(<Avatar uri="https://a.test/new.png" />);
  expect(picture().src).toBe('https://a.test/new.png');
});
