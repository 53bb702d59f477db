/*
 * Checks when the order promotion asks the server and when it opens, using test routes and fake
 * timers. `pass` moves the clock, while `leave` and `comeBack` end and begin a visit. The order of
 * the tests matters: the first one ends the splash, and the later ones rely on that.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { endSplash } from '@/core/splash';
import { checkShowAlert } from '@/services/api/profile';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { HomeOrderPromotion } from './home-order-promotion';

jest.mock('@/services/api/profile');

const check = jest.mocked(checkShowAlert);
const isOpen = () => screen.queryByRole('dialog', { name: '作业订单活动' }) !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const leave = () => act(async () => router.push('/other'));
const comeBack = () => act(async () => router.back());

beforeEach(async () => {
  jest.useFakeTimers();
  check.mockReset();
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': HomeOrderPromotion,
    './other.tsx': () => null,
    './user/create-order.tsx': () => <Text>下单页</Text>,
  });
  await pass(0);
});

test('it waits for the splash and a while more, and each visit asks anew', async () => {
  // The first visit gets a no, the second a failed request; neither may open the promotion.
  check.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('lost'));
  await pass(10_000);
  expect(check).not.toHaveBeenCalled();
  await act(async () => endSplash());
  // One millisecond short of the settling time, so that the next step hits the limit exactly.
  await pass(3499);
  expect(check).not.toHaveBeenCalled();
  await pass(1);
  expect(check).toHaveBeenCalledTimes(1);

  await leave();
  await comeBack();
  await pass(3500);
  expect(check).toHaveBeenCalledTimes(2);
  expect(isOpen()).toBe(false);
});

test('who leaves early is neither asked about nor shown anything', async () => {
  await pass(3000);
  await leave();
  // The wait begun by the visit runs out while another page is in front, so the server must not be
  // asked.
  await pass(3500);
  expect(check).not.toHaveBeenCalled();

  const finish = holdNextCall(check);
  await comeBack();
  // Now the request is already under way when the page is left, and it is the late answer that
  // must be ignored.
  await pass(3500);
  await leave();
  await act(async () => finish(true));
  expect(isOpen()).toBe(false);
});

test('it waits until no dialog is open, also for one that opens while the server is asked', async () => {
  // Any open window counts, so an empty one is enough to hold the promotion back.
  const openDialog = () => render(<ModalWindow onRequestClose={() => {}}>{null}</ModalWindow>);
  const first = openDialog();
  await pass(10_000);
  expect(check).not.toHaveBeenCalled();
  first.unmount();
  const finish = holdNextCall(check);
  await pass(3500);
  expect(check).toHaveBeenCalledTimes(1);

  const second = openDialog();
  // The yes arrives while a dialog is open, so a second wait begins. It can only end 3500 ms after
  // that dialog has gone, and the server isn't asked again.
  await act(async () => finish(true));
  await pass(10_000);
  expect(isOpen()).toBe(false);
  second.unmount();
  await pass(3500);
  expect(isOpen()).toBe(true);
});

test('it leads to one order form, and a page that opens meanwhile closes it', async () => {
  check.mockResolvedValue(true);
  await pass(3500);
  expect(isOpen()).toBe(true);
  await leave();
  expect(isOpen()).toBe(false);

  await comeBack();
  await pass(3500);
  const order = screen.getByRole('button', { name: '立即下单' });
  // Spied on only now, so that the push made by `leave` isn't among the calls.
  const push = jest.spyOn(router, 'push');
  await act(async () => {
    fireEvent.click(order);
    fireEvent.click(order);
  });
  expect(isOpen()).toBe(false);
  // Gives the animation frame in which the page is opened time to run.
  await pass(100);
  expect(push.mock.calls).toEqual([['/user/create-order']]);
  expect(screen.getByText('下单页')).toBeTruthy();
});
