import { type GroupText, setGroupText } from './group-text';

const state = (text: string, mentionText = '', ...mentionUserList: string[]): GroupText => ({
  text,
  mentionText,
  mentionUserList,
});

const TWO = state('hi @Bob @Carol ', 'hi @Bob @Carol ', 'bob', 'carol');

test.each<[string, GroupText, string, GroupText]>([
  ['an "@" at the end', state('hi '), 'hi @', state('hi @', 'hi @')],
  ['another "@"', state('hi @', 'hi @'), 'hi @@', state('hi @@', 'hi @@')],
  ['a letter in front of an "@"', state('hi @', 'hi @'), 'ohi @', state('ohi @', 'hi @')],
  ['an "@" within', state('ab'), 'a@b', state('a@b')],
  [
    'more text',
    state('hi @Bob ', 'hi @Bob ', 'bob'),
    'hi @Bob o',
    state('hi @Bob o', 'hi @Bob ', 'bob'),
  ],
  ['nothing left', state('@', '@', 'bob'), '', state('')],
  ['a deletion without mentions', state('hi there'), 'hi ther', state('hi ther')],
  ['a deletion in an address', state('a@bc'), 'a@b', state('a@b')],
  ['an "@" deleted', state('hi @', 'hi @'), 'hi ', state('hi ', 'hi @')],
  [
    'a deletion behind a mention',
    state('hi @Bob ok', 'hi @Bob ', 'bob'),
    'hi @Bob o',
    state('hi @Bob o', 'hi @Bob ', 'bob'),
  ],
  [
    'a deletion into the only mention',
    state('hi @Bob ', 'hi @Bob ', 'bob'),
    'hi @Bob',
    state('hi', 'hi'),
  ],
  ['a deletion into the last mention', TWO, 'hi @Bob @Carol', state('hi @Bob', 'hi @Bob', 'bob')],
  ['the next one', state('hi @Bob', 'hi @Bob', 'bob'), 'hi @Bo', state('hi', 'hi')],
  ['a mention behind an emoji', state('😀@Bob ', '😀@Bob ', 'bob'), '😀@Bob', state('')],
  ['a deletion in front of mentions', TWO, 'h @Bob @Carol ', { ...TWO, text: 'h @Bob @Carol ' }],
  ['one character for another', TWO, 'ho @Bob @Carol ', { ...TWO, text: 'ho @Bob @Carol ' }],
  ['Chinese for its letters', state("ni'hao@", '@'), '你好@', state('你好@', '@')],
])('%s', (_, before, next, after) => {
  expect({ ...before, ...setGroupText(before, next) }).toEqual(after);
});

test('what is being composed tears no mention', () => {
  const before = state('niha@', '@');
  expect(setGroupText(before, 'nih@', true)).toEqual({ text: 'nih@' });
});
