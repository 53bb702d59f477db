/*
 * Opens Demo2Page with a pending route result and closes it in three ways: confirm and cancel
 * resolve the result with the edited text, while going back rejects it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { createRouteResult } from '@/core/navigation/route-result';
import { commonRoutes } from '@/core/navigation/routes';
import { openRoutes } from '@/test/open-routes';
import { Demo2Page } from './demo2-page';

test.each([
  ['确认回传', { confirmed: true, value: '改过' }],
  ['取消', { confirmed: false, value: '改过' }],
  ['返回', new Error('cancelled')],
])('closed by %s it settles the result of its opener', async (button, expected) => {
  openRoutes('/', { './index.tsx': () => null, './demo2.tsx': Demo2Page });
  const { id, completion } = createRouteResult();
  // The catch is attached before the page opens, so a rejection is never left unhandled, and it
  // becomes a plain value that toEqual can compare.
  const outcome = completion.catch((reason) => reason);
  const params = { resultId: id, fromValue: '原值' };
  await act(async () => router.push({ pathname: commonRoutes.demo2, params }));

  const input = screen.getByPlaceholderText('请输入...');
  expect(input).toHaveProperty('value', '原值');
  // The spaces around the new text check that the page trims it before it answers.
  fireEvent.change(input, { target: { value: ' 改过 ' } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: button })));
  expect(await outcome).toEqual(expected);
});
