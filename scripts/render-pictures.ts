// Renders the icons and the loading animations from the logo: npx tsx scripts/render-pictures.ts
// Needs img2webp and pngquant (Debian's packages webp and pngquant).
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { findBrowser } from './lib/install.js';

const IMAGES = path.join(import.meta.dirname, '../assets/images');
const INK = '#1C1D20';
const SPINNER_SIZE = 216;
const SPINNER_FRAMES = 16;
const FRAME_MS = 30;

const logo = readFileSync(path.join(IMAGES, 'app/logo.svg'), 'utf8');
const browser = await chromium.launch({ executablePath: findBrowser('chromium') });
const page = await browser.newPage();

async function render(file: string, size: number, css: string) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block; width: 100vw; height: 100vh } ${css}</style>${logo}`,
  );
  await page.screenshot({ path: file, omitBackground: true });
}

async function renderSpinner(name: string, css: string) {
  const folder = mkdtempSync(path.join(tmpdir(), 'spinner-'));
  const frames: string[] = [];
  for (let frame = 0; frame < SPINNER_FRAMES; frame++) {
    // The four blades are alike, so a quarter turn closes the loop.
    const angle = (90 / SPINNER_FRAMES) * frame;
    const file = path.join(folder, `${frame}.png`);
    await render(file, SPINNER_SIZE, `#tile { display: none } svg { rotate: ${angle}deg } ${css}`);
    // Few colours halve the animation; the rest are shades along the edges.
    execFileSync('pngquant', ['16', '--nofs', '--force', '--output', file, file]);
    frames.push(file);
  }
  const output = path.join(IMAGES, `spinner/${name}.webp`);
  const options = ['-loop', '0', '-min_size', '-d', `${FRAME_MS}`, '-lossless', '-m', '6'];
  execFileSync('img2webp', [...options, ...frames, '-o', output]);
  rmSync(folder, { recursive: true });
}

// The systems round the corners of the full icon and cut the adaptive one down to its middle.
await render(path.join(IMAGES, 'app/icon.png'), 1024, '#tile { rx: 0 }');
const bare = '#tile { display: none } svg { scale: 0.64 }';
await render(path.join(IMAGES, 'app/adaptive-icon.png'), 1024, bare);
await render(path.join(IMAGES, 'app/splash-logo.png'), 512, '#tile { display: none }');
await render(path.join(IMAGES, 'app/favicon.png'), 96, '');
await renderSpinner('white', '');
await renderSpinner('dark', `[fill='#FFFFFF'] { fill: ${INK} }`);
await browser.close();
