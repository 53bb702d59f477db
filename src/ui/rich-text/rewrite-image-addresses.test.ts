/*
 * Checks which addresses in img tags are pointed to the picture store, and that the markup around
 * them survives.
 */
import { rewriteImageAddresses } from './rewrite-image-addresses';

const CDN = 'http://127.0.0.1:8101/images';

// Unquoted values gain double quotes, and single quotes stay. In the srcset row the tag ends at
// the bracket after title=a, so the later src is plain text and is left alone.
test.each([
  ['<img src="a/b.png">', `<img src="${CDN}/a/b.png">`],
  ["<p>1 < 2</p><IMG alt='' SRC = ' /a.png '/>", `<p>1 < 2</p><IMG alt='' SRC = '${CDN}/a.png'/>`],
  ['<img width=9 data-src=a.png src=""\n>', `<img width=9 data-src="${CDN}/a.png" src=""\n>`],
  ['<img src=" https://x.test/a.png ">', '<img src="https://x.test/a.png">'],
  ['<img src=DATA:image/png;base64,AA>', '<img src="DATA:image/png;base64,AA">'],
  ['<img src="//x.test/a.png"><img src="#a">', '<img src="//x.test/a.png"><img src="#a">'],
  [
    '<img alt="set src=a.png here" src="b.png">',
    `<img alt="set src=a.png here" src="${CDN}/b.png">`,
  ],
  ['<img srcset="a.png 2x" title=a>b src="c.png"', '<img srcset="a.png 2x" title=a>b src="c.png"'],
  ['<image src="a.png"><video src="a.mp4">', '<image src="a.png"><video src="a.mp4">'],
])('%j becomes %j', (markup, rewritten) => {
  expect(rewriteImageAddresses(markup)).toBe(rewritten);
});
