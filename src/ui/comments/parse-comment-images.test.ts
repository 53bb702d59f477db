/*
 * Covers both forms of the image text, including non-string entries, stray commas and a bracket
 * that opens no valid list.
 */
import { parseCommentImages } from './parse-comment-images';

test.each([
  ['', []],
  ['[]', []],
  [' ["a.png", 5, "https://a.test/b.png"] ', ['a.png', 'https://a.test/b.png']],
  [' a.png , /b.png,', ['a.png', '/b.png']],
  ['[a.png,b.png', ['[a.png', 'b.png']],
])('the pictures of %j are %j', (text, images) => {
  expect(parseCommentImages(text)).toEqual(images);
});
