/*
 * Checks that screen-relative heights turn into pixels within style attributes and style elements,
 * while widths, visible text and other attributes stay as they are.
 */
import { fixScreenHeights } from './fix-screen-heights';

test.each([
  ['<div style="min-height: 100vh">', '<div style="min-height: 800px">'],
  [
    "<p class=a style='height:calc(50.5dvh - 2px)'>",
    "<p class=a style='height:calc(404px - 2px)'>",
  ],
  ['<style media="all">.a{top:1VMAX}</style>', '<style media="all">.a{top:8px}</style>'],
  ['<p style="width:50vw">高 100vh</p>', '<p style="width:50vw">高 100vh</p>'],
  ['<img alt="100vh" src="/100vh.png">', '<img alt="100vh" src="/100vh.png">'],
])('%s becomes %s', (markup, fixed) => {
  // With a screen of 800, 50.5dvh becomes 404px.
  expect(fixScreenHeights(markup, 800)).toBe(fixed);
});
