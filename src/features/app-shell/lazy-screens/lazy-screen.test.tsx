/*
 * Drives lazyScreen through real routes with the dev-tools area mocked. One switch decides whether
 * that area can be loaded, and a counter tells a page that was kept from one that was mounted
 * anew.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { router } from 'expo-router';
import { overTheAir } from '@/platform/over-the-air';
import { openRoutes } from '@/test/open-routes';
import { lazyScreen } from './lazy-screen';

let mockIsThere = false;
let mockBodies = 0;
// A factory that throws leaves no module behind, so the next import runs it again and succeeds
// once mockIsThere is set.
jest.mock('./areas/dev-tools', () => {
  if (!mockIsThere) throw new Error('Loading failed');
  const { useState } = jest.requireActual('react');
  return {
    Demo1Page: () => 'first screen',
    Demo2Page: () => 'second screen',
    // The initialiser runs once per mount, so the number rises only with a new body.
    Demo3Page: () => useState(() => `body ${++mockBodies}`)[0],
  };
});

const retry = async () => fireEvent.click(await screen.findByRole('button', { name: '重试' }));

test('screens that could not be loaded offer another try, and then each draws at once', async () => {
  const reload = jest.spyOn(overTheAir, 'reload').mockRejectedValue(new Error('No server'));
  openRoutes('/demo1', {
    './demo1.tsx': lazyScreen('dev-tools', 'Demo1Page'),
    './demo2.tsx': lazyScreen('dev-tools', 'Demo2Page'),
  });
  // This try fails as well, so reload is called; its rejection brings the button back.
  await retry();
  await waitFor(() => expect(reload).toHaveBeenCalledTimes(1));

  mockIsThere = true;
  await retry();
  await screen.findByText('first screen');
  act(() => router.push('/demo2'));
  expect(screen.getByText('second screen')).toBeTruthy();
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a page has a new body for each record', async () => {
  openRoutes('/order?orderId=1', { './order.tsx': lazyScreen('dev-tools', 'Demo3Page') });
  await screen.findByText('body 1');
  act(() => router.navigate('/order?orderId=1&from=sms'));
  expect(screen.getByText('body 1')).toBeTruthy();
  act(() => router.navigate('/order?orderId=2'));
  expect(screen.getByText('body 2')).toBeTruthy();
});
