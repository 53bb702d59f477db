/*
 * Runs the encrypted browser store against local storage, with only the alert mocked. Each
 * `openStore` call has its own memory of names and opened texts, so two calls with the same
 * arguments act as two windows that share nothing but local storage.
 */
import { showAlert } from '@/platform/alert';
import { openStore } from '@/platform/store';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * AES takes 16, 24 or 32 bytes; these 16 characters are one byte each.
 */
const KEY = 'sixteen letters!';

beforeEach(() => localStorage.clear());

const everythingStored = () => JSON.stringify(Object.entries(localStorage));

test('texts survive, and neither names nor texts can be read in local storage', () => {
  const store = openStore('app', KEY);
  store.set('token name', '身份证 110101 🛩');
  store.set('empty', '');
  expect(store.getString('token name')).toBe('身份证 110101 🛩');
  // A new store remembers nothing yet, so this read has to decrypt the entry.
  expect(openStore('app', KEY).getString('token name')).toBe('身份证 110101 🛩');
  expect(store.getString('empty')).toBe('');
  expect(store.getAllKeys().sort()).toEqual(['empty', 'token name']);
  expect(everythingStored()).not.toMatch(/token|110101|身份证/);
  store.remove('token name');
  expect(store.getString('token name')).toBeUndefined();
  expect(store.getAllKeys()).toEqual(['empty']);
});

test('the same text is sealed anew at every write', () => {
  const store = openStore('app', KEY);
  store.set('a', 'same');
  const first = everythingStored();
  store.set('a', 'same');
  expect(everythingStored()).not.toBe(first);
});

test('a read sees what another window wrote or removed', () => {
  const here = openStore('app', KEY);
  const there = openStore('app', KEY);
  here.set('a', '1');
  there.set('a', '2');
  expect(here.getString('a')).toBe('2');
  there.remove('a');
  expect(here.getString('a')).toBeUndefined();
  there.set('a', '3');
  localStorage.clear();
  // A missing entry gives undefined before the remembered text is looked at.
  expect([here.getString('a'), there.getString('a')]).toEqual([undefined, undefined]);
});

test('stores with other names or keys, damaged and swapped texts count as empty', () => {
  const store = openStore('app', KEY);
  store.set('a', '1');
  store.set('b', '2');
  expect(openStore('other', KEY).getAllKeys()).toEqual([]);
  const foreign = openStore('app', 'another 16 chars');
  // The prefix matches, but this key seals the name `a` to another entry name and can't open the
  // listed ones.
  expect([foreign.getString('a'), foreign.getAllKeys()]).toEqual([undefined, []]);

  const [[first, sealedFirst], [second, sealedSecond]] = Object.entries(localStorage);
  localStorage.setItem(first, sealedSecond);
  localStorage.setItem(second, `${sealedFirst.slice(0, -2)}zz`);
  // Each value is sealed together with its entry's name, so the swapped one fails to open; `zz`
  // isn't even hex.
  expect([store.getString('a'), store.getString('b')]).toEqual([undefined, undefined]);
  store.set('a', 'again');
  expect(store.getString('a')).toBe('again');
});

test('a full store fails, keeps what it had, and says so until it was read', () => {
  const store = openStore('app', KEY);
  store.set('a', '1');
  const full = jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  // Both writes throw, but the second finds the first alert still open and shows none.
  for (const text of ['2', '3']) expect(() => store.set('a', text)).toThrow();
  // The remembered text changes only after local storage has taken the write.
  expect(store.getString('a')).toBe('1');
  expect(showAlert).toHaveBeenCalledTimes(1);

  const [, , [close] = []] = jest.mocked(showAlert).mock.calls[0];
  close.onPress?.();
  expect(() => store.set('a', '4')).toThrow();
  expect(showAlert).toHaveBeenCalledTimes(2);
  full.mockRestore();
});
