import { Dimensions } from 'react-native';
import { fixScreenHeights } from './fix-screen-heights';
import { rewriteImageAddresses } from './rewrite-image-addresses';

// The fonts are those of the app's own texts. The body is a flow root, so that its height includes
// the margins of its first and last element.
const PAGE_STYLE = `
html, body { height: auto !important; min-height: 0 !important; }
* { box-sizing: border-box; margin: 0; padding: 0; }
body {
  display: flow-root;
  color: #333;
  font: 14px/1.7 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif;
  background: transparent;
  overflow-x: hidden;
  overflow-wrap: anywhere;
  white-space: normal;
}
/* In Safari it breaks Chinese lines too early. */
@supports not (hanging-punctuation: first) { body { text-wrap-style: pretty; } }
span { white-space: normal !important; overflow-wrap: anywhere !important; }
body > :first-child { margin-top: 0; }
img { display: block; max-width: 100% !important; height: auto !important; border-radius: 6px; }
p { margin-bottom: 12px; }
p:last-child { margin-bottom: 0; }
h1, h2, h3, h4, h5, h6 { margin: 16px 0 8px; font-weight: 600; }
ul, ol { padding-left: 20px; margin-bottom: 12px; }
li { margin-bottom: 4px; }
a { color: #1677ff; text-decoration: none; }
table { width: 100%; margin-bottom: 12px; border-collapse: collapse; }
th, td { padding: 8px; border: 1px solid #eee; text-align: left; }
`;

export function makePage(markup: string, extraCSS = ''): string {
  const fixed = fixScreenHeights(markup, Dimensions.get('window').height);
  // Escaped like this, the text stays the same for the style sheet but no longer ends it.
  const style = (PAGE_STYLE + extraCSS).replace(/<\/(?=style)/gi, '<\\/');
  return `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no">
<style>${style}</style>
</head>
<body>${keepReading(rewriteImageAddresses(fixed))}</body>
</html>`;
}

/** Nothing waits for the files that the markup names: their servers may never answer. */
const keepReading = (markup: string) =>
  markup
    .replace(/<script\b/gi, '<script defer')
    .replace(/<link\b/gi, `<link media="print" onload="this.media='all'"`);
