/*
 * Checks the change between emoji keys and shown names, both ways, and what must stay untouched.
 */
import {
  BASIC_EMOJI_NAME_TO_KEY_MAPPING,
  DEFAULT_BASIC_EMOJI_URL_MAPPING,
  transformTextWithEmojiNamesToKeys,
  transformTextWithKeysToEmojiNames,
} from './emoji';

test('names and keys of all emoji undo each other', () => {
  const keys = Object.keys(DEFAULT_BASIC_EMOJI_URL_MAPPING).join('');
  const names = transformTextWithKeysToEmojiNames(keys);
  expect(names).toBe(Object.keys(BASIC_EMOJI_NAME_TO_KEY_MAPPING).join(''));
  // Names hold no Latin letters, so a key left as it was, like `[smile]`, would show here.
  expect(names).not.toMatch(/[a-z]/);
  expect(transformTextWithEmojiNamesToKeys(names)).toBe(keys);
});

test.each([
  [undefined, ''],
  ['明天[smile]见[smile', '明天[微笑]见[smile'],
  [5 as never, ''],
  ['[[smile] [nobody] [constructor]', '[[smile] [nobody] [constructor]'],
])('%j shows as %j', (text, shown) => {
  expect(transformTextWithKeysToEmojiNames(text)).toBe(shown);
});

// Without a longest token each bracket would search to the end, about 1.8 billion steps in all.
test('a long text of brackets holds nobody up', () => {
  const start = performance.now();
  transformTextWithKeysToEmojiNames('['.repeat(60_000));
  expect(performance.now() - start).toBeLessThan(300);
});
