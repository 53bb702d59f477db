/*
 * Drives the sheet as the app does: `openMapNav` and `closeMapNav` from outside, then presses on
 * its rows. The router's path and the opener of links are mocks, so each test decides whether an
 * opening succeeds, fails or never ends. What counts is whether the dialog still shows and which
 * toast was asked for.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { usePathname } from 'expo-router';
import { toast } from '@/core/toast';
import { openUrl } from '@/platform/opener';
import { pressText } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { closeMapNav, MapNavigationSheet, openMapNav } from '.';

jest.mock('expo-router', () => ({ usePathname: jest.fn(() => '/store') }));
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn() }));

const SHOP = { lat: 31.8206, lng: 117.2272, name: '禾丰农资' };
const open = jest.mocked(openUrl);
const info = jest.spyOn(toast, 'info').mockReturnValue();

// Clearing forgets the calls but keeps the answers a mock was given, so a test that needs another
// answer from `open` sets its own.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockReturnValue();
});

const place = () => render(<MapNavigationSheet />, { wrapper: SafeArea });
const isShown = () => screen.queryByRole('dialog') !== null;

test('offers three apps and the web page, and goes when a map takes the destination', async () => {
  // No sheet is registered yet, so this call is dropped and not kept for the mounting that
  // follows.
  openMapNav(SHOP);
  const { unmount } = place();
  expect(isShown()).toBe(false);

  act(() => openMapNav(SHOP));
  expect(screen.getAllByRole('button').map((button) => button.textContent)).toEqual([
    '高德地图',
    '百度地图',
    '腾讯地图',
    '网页导航',
    '取消',
  ]);
  await pressText('腾讯地图');
  expect(open).toHaveBeenCalledWith(
    expect.stringMatching(/^qqmap:.*type=drive.*tocoord=31.8206,117.2272/),
  );
  expect(isShown()).toBe(false);

  act(() => openMapNav(SHOP));
  act(closeMapNav);
  expect(isShown()).toBe(false);
  unmount();
  // Unmounting has emptied the slot; the call must pass without an error.
  openMapNav(SHOP);
});

test.each([
  ['高德地图', SHOP, '高德地图打开失败，可能未安装'],
  ['网页导航', SHOP, '打开网页导航失败'],
  // Half a letter, as a name that was cut off may end in, has no place in a link.
  ['百度地图', { ...SHOP, name: '\uD83D' }, '打开导航失败'],
])('a failure of %s says so and leaves the choice', async (name, target, message) => {
  // The name with half a letter never gets as far as this rejection: encoding it throws first,
  // hence the general message.
  open.mockRejectedValue(new Error('Could not open URL'));
  place();
  act(() => openMapNav(target));
  await pressText(name);
  expect(info.mock.calls).toEqual([[message]]);
  expect(isShown()).toBe(true);
  await pressText(name);
  expect(info).toHaveBeenCalledTimes(2);
});

test('one opening at a time; leaving stays possible', async () => {
  // A promise that never settles keeps the sheet busy to the end of the test.
  open.mockReturnValue(new Promise(() => {}));
  place();
  act(() => openMapNav(SHOP));
  const row = screen.getByText('高德地图');
  // Both clicks share one `act`, so the second doesn't wait for the row to be drawn as disabled.
  await act(async () => {
    fireEvent.click(row);
    fireEvent.click(row);
  });
  await pressText('网页导航');
  expect(open).toHaveBeenCalledTimes(1);
  await pressText('取消');
  expect(isShown()).toBe(false);
});

test('goes with the page below it', () => {
  const { rerender } = place();
  act(() => openMapNav(SHOP));
  jest.mocked(usePathname).mockReturnValue('/home');
  rerender(<MapNavigationSheet />);
  expect(isShown()).toBe(false);
});
