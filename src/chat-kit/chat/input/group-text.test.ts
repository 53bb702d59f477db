/*
 * Table tests of the three functions that handle mentions in a text: when an "@" begins one, what
 * a deletion takes with it, and whom a text names. The two tables of edits belong together: the
 * first holds deletions that tear a mention, the second changes that must come back just as they
 * were made.
 */
import { beginsMention, deleteTornMentions, getMentioned } from './group-text';

/**
 * "Bob" begins "Bobby", one name has spaces and another an "@" in it, so that a careless search
 * would find the wrong place.
 */
const MENTIONS = ['Bob', 'Bobby', 'Carol', '小孟', '陈默 · 东边', 'a@b', '所有人'].map((name) => ({
  text: `@${name}`,
  userID: name,
}));

test.each([
  ['an "@" at the end', 'hi ', 'hi @', true],
  ['another "@"', 'hi @', 'hi @@', true],
  ['a letter in front of an "@"', 'hi @', 'ohi @', false],
  ['an "@" within', 'ab', 'a@b', false],
  ['what is left of an address', 'a@b', 'a@', false],
])('whether %s begins a mention', (_, text, next, result) =>
  expect(beginsMention(text, next)).toBe(result),
);

test.each([
  ['the space behind a mention', 'hi @Bob ', 'hi @Bob', 'hi'],
  ['the same behind the last of two', 'hi @Bob @Carol ', 'hi @Bob @Carol', 'hi @Bob'],
  ['a last letter', 'hi @Bob', 'hi @Bo', 'hi'],
  ['the space behind one that follows a word', '请@小孟 ', '请@小孟', '请'],
  ['the space behind one within', 'hi @Bob ok', 'hi @Bobok', 'hi ok'],
  ['a word of a name', 'hi @陈默 · 东边 ', 'hi @陈默 · ', 'hi'],
  ['a letter of a name with an "@"', '问@a@b 吧', '问@a@ 吧', '问吧'],
  ['from one mention into the next', 'hi @Bob @Carol ok', 'hi @Brol ok', 'hi ok'],
  ['from a mention to the end', '@Carol hi @Bob ok', '@Carol hi @B', '@Carol hi'],
])('deleting %s takes the whole mention', (_, text, next, result) =>
  expect(deleteTornMentions(text, next, MENTIONS)).toBe(result),
);

test.each([
  ['a letter in front of a mention', '请请@小孟明天早点来', '请@小孟明天早点来'],
  ['one behind it', '@小孟 明天天早点来', '@小孟 明天早点来'],
  ['a letter of an address', '发到 a@bb.cn', '发到 a@b.cn'],
  ['a letter of a name typed by hand', '@Dave', '@Dav'],
  ['the second of two spaces', 'hi @Bob  ', 'hi @Bob '],
  ['an "@" in front of a mention', '@@Bob ', '@Bob '],
  ['what follows a mention, with its space', 'hi @Bob ok', 'hi @Bob'],
  ['a mention that was selected', 'hi @Bob ok', 'hi  ok'],
  ['letters for Chinese', "ni'hao@Bob ", '你好@Bob '],
  ['a part of a mention for something else', 'hi @Bob ', 'hi @王 '],
])('changing %s leaves the rest', (_, text, next) =>
  expect(deleteTornMentions(text, next, MENTIONS)).toBe(next),
);

// The ids come in the order of MENTIONS, not of the text, and Bob's once although he is named
// twice.
test.each([
  ['hi @Carol @Bob 和@Bob', ['Bob', 'Carol']],
  ['@Bobby 到了', ['Bobby']],
  ['@陈默 · 东边，问@a@b 吧', ['陈默 · 东边', 'a@b']],
  ['@所有 人', []],
])('%j names %j', (text, ids) => expect(getMentioned(text, MENTIONS)).toEqual(ids));
