import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { CaacFeaturePage } from './caac-feature-page';
import { caacRoute } from './caac-route';

/** How often a page began, with what. */
const mockOpened = jest.fn();
/**
 * Jest hoists `jest.mock` above the imports, and its factories may only use outer names that begin
 * with "mock". React is therefore fetched inside the function.
 */
function MockPage(props: object) {
  const { useState } = jest.requireActual('react');
  // A state initializer runs on mount and not on later renders.
  useState(() => mockOpened(props));
  return null;
}
jest.mock('./practice/practice-page', () => ({ PracticePage: MockPage }));
jest.mock('./overview/collection-page', () => ({ CollectionPage: MockPage }));

beforeEach(() => {
  mockOpened.mockClear();
  openRoutes('/', {
    './_layout.tsx': Stack,
    './index.tsx': () => null,
    './caac/[feature].tsx': CaacFeaturePage,
  });
});

// Values outside the known ones fall back: bank "all" becomes theory, mode "hard" becomes normal.
// Of a repeated parameter the first counts.
test.each([
  ['/caac/comprehensive?bank=special', { bank: 'comprehensive', mode: 'normal' }],
  [
    '/caac/sequential?bank=special&categoryId=3',
    { bank: 'special', categoryId: '3', mode: 'normal' },
  ],
  ['/caac/sequential?mode=hard&bank=all', { bank: 'theory', mode: 'normal' }],
  ['/caac/sequential?bank=special&bank=theory', { bank: 'special', mode: 'normal' }],
  [
    '/caac/sequential?mode=difficult&questionId=9',
    { bank: 'theory', mode: 'difficult', questionId: '9' },
  ],
  ['/caac/mistakes', { initialBank: 'theory', mode: 'wrong' }],
  ['/caac/difficult?bank=comprehensive', { initialBank: 'comprehensive', mode: 'difficult' }],
])('%s opens what it names', (path, props) => {
  act(() => router.push(path));
  expect(mockOpened.mock.calls).toEqual([[props]]);
});

test.each(['toString', 'exams'])('no page is called "%s"', (feature) => {
  act(() => router.push(`/caac/${feature}`));
  expect(screen.getByText('暂未找到该学习功能')).toBeTruthy();
  // More than one button has this name; the second is pressed.
  act(() => screen.getAllByRole('button', { name: '返回' })[1].click());
  expect(screen.queryByText('暂未找到该学习功能')).toBeNull();
});

test('a page begins anew for other questions, and for whoever has logged in meanwhile', () => {
  logIn('7');
  act(() => router.push(caacRoute('sequential')));
  act(() => router.setParams({ bank: 'special' }));
  expect(mockOpened).toHaveBeenCalledTimes(2);
  act(() => router.push(caacRoute('mistakes')));
  act(() => router.back());
  // The mistakes page is the third start; going back to the same person's practice adds none.
  expect(mockOpened).toHaveBeenCalledTimes(3);
  act(() => router.push(caacRoute('mistakes')));
  logIn('8');
  act(() => router.back());
  // The first three starts are skipped. The fourth is the mistakes page, which has `initialBank`
  // and no `bank`; the fifth is the practice page, begun again for user 8.
  expect(mockOpened.mock.calls.slice(3).map(([props]) => props.bank)).toEqual([
    undefined,
    'special',
  ]);
});
