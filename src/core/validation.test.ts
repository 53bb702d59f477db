/*
 * Checks how typed, pasted or filled-in text is reduced to a bare number, given the new text and
 * what the field held before.
 */
import { tidyCardNo, tidyPhone } from './validation';

const PHONE = '13800138000';

test('numbers that are pasted or filled in lose no digit', () => {
  // The last one is wrapped in invisible direction marks, which can come along with a copied
  // number.
  const phones = ['+86 138 0013 8000', '8613800138000', '138-0013-8000', '\u202d13800138000\u202c'];
  expect(phones.map((text) => tidyPhone(text, ''))).toEqual(phones.map(() => PHONE));
  expect(tidyCardNo(' 340104 19950612 002x ', '')).toBe('34010419950612002X');
});

test('a full field takes nothing more', () => {
  expect(tidyPhone(`${PHONE}1`, '')).toBe(PHONE);
  // A 9 put into the full number makes 12 digits. Cutting the end would leave 13980013800, another
  // number, so the former value must come back.
  expect(tidyPhone('139800138000', PHONE)).toBe(PHONE);
});
