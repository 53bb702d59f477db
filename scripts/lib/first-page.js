import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** A little above what it weighs, so that growth is a decision. `docs/architecture.md` names it too. */
export const FIRST_PAGE_LIMIT_KB = 397;

/** Kilobytes of JavaScript, packed with gzip, that the browser loads before it shows anything. */
export function weighFirstPage(folder = 'dist') {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => folder + path);
  return scripts.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1000;
}

export function checkFirstPage() {
  const weight = Math.round(weighFirstPage());
  if (weight <= FIRST_PAGE_LIMIT_KB) return;
  console.error(
    `The browser's first page has ${weight} kB of JavaScript (gzip), and FIRST_PAGE_LIMIT_KB in ` +
      `scripts/lib/first-page.js allows ${FIRST_PAGE_LIMIT_KB} kB. Let a later file bring what the ` +
      'login and the home do without: "The start" in docs/architecture.md tells how.',
  );
  process.exit(1);
}
