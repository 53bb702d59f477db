import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { CoverPicture } from './cover-picture';
import { Picture } from './picture';

const ADDRESS = 'https://pictures.test/field.jpg';
const loseNetwork = () => fireEvent.error(screen.getByRole('presentation'));
const bringNetworkBack = () => act(() => window.dispatchEvent(new Event('online')));

test('a picture that the network has failed is loaded again when the network is back', () => {
  render(<Picture source={ADDRESS} />);
  const first = screen.getByRole('presentation');
  bringNetworkBack();
  expect(screen.getByRole('presentation')).toBe(first);
  loseNetwork();
  bringNetworkBack();
  expect(screen.getByRole('presentation')).not.toBe(first);
});

test('a cover gives way to its placeholder only until then', () => {
  render(<CoverPicture address={ADDRESS} placeholder={<Text>田</Text>} />);
  loseNetwork();
  expect(screen.getByText('田')).toBeTruthy();
  bringNetworkBack();
  expect(screen.queryByText('田')).toBeNull();
  expect(screen.getByRole('presentation').getAttribute('src')).toBe(ADDRESS);
});
