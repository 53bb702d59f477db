/*
 * Drives `Picture` and `CoverPicture` through hand-made `error`, `load` and `online` events and
 * looks at the image element that results. A retry gives the image a new key, so React mounts
 * another element; comparing elements by identity therefore tells a new load from a mere
 * re-render.
 */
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
  // Nothing has failed yet, so this must change nothing: `Picture` listens for the network only
  // while `failed` is set.
  bringNetworkBack();
  expect(screen.getByRole('presentation')).toBe(first);
  loseNetwork();
  bringNetworkBack();
  expect(screen.getByRole('presentation')).not.toBe(first);
});

test('an address that has failed gets a new chance after another one', () => {
  const { rerender } = render(<Picture source={ADDRESS} />);
  loseNetwork();
  rerender(<Picture source="https://pictures.test/other.jpg" />);
  fireEvent.load(screen.getByRole('presentation'));
  rerender(<Picture source={ADDRESS} />);
  expect(screen.getByRole('presentation').getAttribute('src')).toBe(ADDRESS);
});

test('a cover shows its placeholder until it has been loaded after all', () => {
  render(<CoverPicture address={ADDRESS} placeholder={<Text>田</Text>} />);
  expect(screen.queryByText('田')).toBeNull();
  loseNetwork();
  bringNetworkBack();
  expect(screen.getByText('田')).toBeTruthy();
  fireEvent.load(screen.getByRole('presentation'));
  expect(screen.queryByText('田')).toBeNull();
  expect(screen.getByRole('presentation').getAttribute('src')).toBe(ADDRESS);
});

test('on a weak network a picture gets some more tries, and a missing one no endless ones', () => {
  jest.useFakeTimers();
  render(<Picture source={ADDRESS} />);
  let tries = 0;
  while (screen.queryByRole('presentation')) {
    tries += 1;
    loseNetwork();
    act(() => jest.advanceTimersByTime(60_000));
  }
  // The first load and one more for each delay of 3, 10 and 30 seconds. Each step of the loop
  // lasts 60 seconds, longer than the longest delay, so no retry is missed.
  expect(tries).toBe(4);
  jest.useRealTimers();
});
