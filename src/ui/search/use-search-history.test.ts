/*
 * Runs the hook together with the real history functions and checks both the list in its state and
 * the one in the store. Single letters stand for keywords, and mounting the hook anew plays the
 * part of a restart.
 */
import { act, renderHook } from '@testing-library/react';
import { appKV } from '@/core/storage';
import { addHistory } from './search-history-store';
import { useSearchHistory } from './use-search-history';

const KEY = 'test_search_history';

/**
 * Each call mounts another hook that loads its list from the store, so a second `open()` tells
 * what was saved, not what the first one holds in its state.
 */
const open = () => renderHook(() => useSearchHistory(KEY)).result;
const letters = (text: string) => [...text];

beforeEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
});

// For 'ABA' the list goes from A to BA to AB. With eleven letters A, the first one searched, falls
// off the end, as ten are kept.
test.each([
  ['what is searched again comes first', 'ABA', 'AB'],
  ['case tells keywords apart', 'aA', 'Aa'],
  ['the oldest of eleven goes', 'ABCDEFGHIJK', 'KJIHGFEDCB'],
])('%s, also after a restart', (_name, searched, expected) => {
  const page = open();
  // At once, as a press before the next drawing would.
  act(() => letters(searched).forEach((keyword) => void page.current.add(keyword)));
  expect(page.current.history).toEqual(letters(expected));
  expect(open().current.history).toEqual(letters(expected));
});

test.each([
  ['', []],
  ['["半', []],
  ['{"0":"A"}', []],
  ['["A",null,{}]', ['A']],
])('a stored text %j hurts nobody', (text, expected) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  appKV.set(KEY, text);
  const page = open();
  expect(page.current.history).toEqual(expected);
  act(() => void page.current.add('B'));
  expect(open().current.history).toEqual(['B', ...expected]);
});

test('quick removals take away what was pressed, and nothing of another window', () => {
  const page = open();
  act(() => letters('DCBA').forEach((keyword) => void page.current.add(keyword)));
  // Goes straight to the store, so the mounted hook knows nothing of it, as if another window had
  // added it.
  addHistory(KEY, '新');
  act(() => {
    // Both calls come from one render with the list A, B, C, D, so position 2 still means C after
    // A has gone.
    page.current.remove(0);
    page.current.remove(2);
  });
  expect(page.current.history).toEqual(['B', 'D']);
  expect(open().current.history).toEqual(['新', 'B', 'D']);
});

test('the editing ends with the last keyword, and a store that refuses to write changes nothing', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(appKV, 'set').mockImplementation(() => {
    throw new Error('full');
  });
  const page = open();
  act(() => void page.current.add('A'));
  act(() => page.current.toggleEditing());
  expect(page.current).toMatchObject({ history: ['A'], editing: true });
  act(() => page.current.remove(0));
  expect(page.current).toMatchObject({ history: [], editing: false });
});
