/*
 * Opens `Wallet` in a stack of routes, covers it with another page and goes back, to see
 * `useOnReturn` and `useRecord` work together. The call count of `fetchBalance` tells when a load
 * starts.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { useOnReturn } from './use-on-return';
import { useRecord } from './use-record';

const fetchBalance = jest.fn<Promise<number>, []>();

function Wallet() {
  const { data, refresh } = useRecord(() => fetchBalance(), []);
  useOnReturn(refresh);
  return <Text testID="balance">{data}</Text>;
}

const shown = () => screen.getByTestId('balance').textContent;

test('a screen that comes to the front again shows its record until the newer one is there', async () => {
  fetchBalance.mockResolvedValueOnce(100);
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': Wallet,
    './withdraw.tsx': () => null,
  });
  // Lets the first answer arrive. One call means that the first focus adds no load to the one from
  // mounting.
  await act(async () => {});
  expect(fetchBalance).toHaveBeenCalledTimes(1);

  await act(async () => router.push('/withdraw'));
  expect(fetchBalance).toHaveBeenCalledTimes(1);
  // Held open, so the old balance can be seen between the return and the answer.
  const finish = holdNextCall(fetchBalance);
  await act(async () => router.back());
  expect(shown()).toBe('100');
  await act(async () => finish(40));
  expect(shown()).toBe('40');
});
