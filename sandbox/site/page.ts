/*
 * Builds whole HTML documents as strings. The plain page puts a header with the logo and a main
 * part around its content, and hands that to the bare one, which adds the head, the app link
 * script and the style. Style, script and logo are written into the document itself.
 */
import { readFileSync } from 'node:fs';
import { APP_LINK_SCRIPT } from './app-link-script';

/**
 * Read once, while the module loads, and relative to the working directory: started from another
 * folder, the import itself fails. It serves as header image and as icon.
 */
const LOGO = `data:image/svg+xml;base64,${readFileSync('assets/images/app/logo.svg', 'base64')}`;

const STYLE = `
:root { color-scheme: light; }
* { box-sizing: border-box; }
body { margin: 0; background: #F5F5F3; color: #1C1D20; font: 16px/1.85 -apple-system, 'PingFang SC', 'Noto Sans SC', 'Microsoft YaHei', sans-serif; overflow-wrap: anywhere; }
/* In Safari it breaks Chinese lines too early. */
@supports not (hanging-punctuation: first) { body { text-wrap: pretty; } }
header { background: #111318; color: #F6F7F9; }
header div, main { max-width: 720px; margin: 0 auto; padding: 28px 20px; }
header p { margin: 0; color: #B4BAC4; font-size: 13px; }
header .name { display: flex; align-items: center; gap: 10px; color: #F6F7F9; font-size: 15px; }
header img { width: 32px; height: 32px; }
h1 { font-size: 24px; line-height: 1.4; margin: 28px 0 6px; }
main { padding-top: 8px; padding-bottom: 72px; }
h2 { font-size: 17px; line-height: 1.5; margin: 36px 0 8px; }
p, ul, dl { margin: 0 0 12px; }
ul { padding-left: 1.2em; }
li::marker { color: #C9652A; }
dt { font-weight: 600; }
dd { margin: 0 0 12px; color: #5F636A; }
a { color: #C9652A; }
.note { margin: 24px 0 0; padding: 14px 16px; border-left: 3px solid #C9652A; border-radius: 0 12px 12px 0; background: #F4ECE6; font-size: 14px; line-height: 1.75; }
.note p { margin: 0; }
`;

/** All of it is HTML. */
interface Page {
  /**
   * Lands both in the browser's title and in the heading, so markup in it would show up as plain
   * text in the former.
   */
  title: string;
  /** What stands below the title. */
  subtitle: string;
  body: string;
}

/** A page of the web site. */
export const page = ({ title, subtitle, body }: Page) =>
  barePage({
    title,
    style: STYLE,
    body: `<header><div>
<p class="name"><img src="${LOGO}" alt="">禾翼云途</p>
<h1>${title}</h1>
<p>${subtitle}</p>
</div></header>
<main>${body}</main>`,
  });

/**
 * The style and body go in unchanged. Without fillsScreen the viewport keeps its default fit.
 */
interface BarePage {
  title: string;
  style: string;
  body: string;
  /** Draws under the status bar too, where `env(safe-area-inset-top)` tells its height. */
  fillsScreen?: boolean;
}

/** A page with a look of its own. Each comes whole in one answer. */
export const barePage = (it: BarePage) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1${it.fillsScreen ? ', viewport-fit=cover' : ''}">
<title>${it.title}</title>
<script>${APP_LINK_SCRIPT}</script>
<link rel="icon" href="${LOGO}">
<style>${it.style}</style>
${it.body}
</html>`;
