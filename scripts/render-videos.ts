// Renders the short videos that people send each other in the local world: npx tsx scripts/render-videos.ts
// Needs ffmpeg (Debian's package of that name).
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { drawHangingCargo } from '../sandbox/pictures/cargo';
import { drawDrone } from '../sandbox/pictures/drone-at-work';
import { drawOnlooker } from '../sandbox/pictures/onlookers';
import { drawOldTree, drawPickup } from '../sandbox/pictures/posts/things';
import { repeat } from '../sandbox/pictures/scenes/ground';
import { findChromium } from './lib/install.js';

const FOLDER = 'sandbox/world/chats/files';
const FRAMES_PER_SECOND = 25;
const WING_LINE = /d="M(\S+) (\S+)L(\S+) (\S+)" stroke="#5F636A"/g;

interface Video {
  width: number;
  height: number;
  /** Of the drawing that fills the picture. */
  shown: readonly [width: number, height: number];
  seconds: number;
  /** When the picture is taken that stands for the video. */
  cover: number;
  draw: (time: number) => string;
}

/** From 0 to 1, gently at both ends. */
const ease = (part: number) => {
  const clamped = Math.min(1, Math.max(0, part));
  return clamped * clamped * (3 - 2 * clamped);
};

const move = (x: number, y: number, drawing: string) =>
  `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)})">${drawing}</g>`;

/** Its rotors turn so fast that each picture finds them elsewhere. */
function drawFlight(time: number, ...place: [x: number, y: number, scale: number, tilt: number]) {
  let rotor = 0;
  return drawDrone('orange', ...place).replace(WING_LINE, (_line, ...ends: string[]) => {
    const [x1, y1, x2, y2] = ends.map(Number);
    const [x, y, length] = [(x1 + x2) / 2, (y1 + y2) / 2, Math.abs(x2 - x1) / 2];
    const angle = time * 47 * (rotor % 2 ? 1 : -1) + rotor++;
    const [dx, dy] = [length * Math.cos(angle), length * 0.28 * Math.sin(angle)];
    return `d="M${x - dx} ${y - dy}L${x + dx} ${y + dy}" stroke="#5F636A"`;
  });
}

/** What repeats along the way, seen from something that passes it. */
const pass = (time: number, speed: number, period: number, y: number, drawing: string) =>
  repeat(Math.ceil(480 / period) + 2, (index) =>
    move((index - 1) * period - ((time * speed) % period), y, drawing),
  );

const HILLS = 'M0 50C60 50 80 14 140 14S220 44 270 40 340 4 390 10 430 50 480 50V90H0z';
const FAR_TREES = `${drawOldTree(40, 0, 0.22)}${drawOldTree(64, 0, 0.3)}${drawOldTree(210, 0, 0.26)}
<path fill="#EDE6DA" d="M120-16h34V0h-34z"/><path fill="#A2522A" d="M115-15l8-11h28l8 11z"/>`;
const TUFT =
  '<path fill="none" stroke="#5E8A52" stroke-width="6.500" stroke-linecap="round" d="M0 0Q-6-26-24-38M0 0Q-3-32-12-52M0 0V-56M0 0Q4-32 14-50M0 0Q8-26 26-36"/>';
/** Height of each row of the crop, and how large it is there. */
const ROWS = [
  [162, 0.2],
  [176, 0.3],
  [194, 0.44],
  [218, 0.62],
  [252, 0.88],
  [296, 1.2],
] as const;
const drawRow = (time: number, [y, size]: (typeof ROWS)[number]) =>
  `<path fill="#7C9A70" d="M0 ${y - 2}h480v${(size * 15).toFixed(1)}H0z"/>${pass(time, 250 * size, 62 * size, y, `<g transform="scale(${size})">${TUFT}</g>`)}`;

function drawSpray(time: number, x: number, y: number) {
  const drops = repeat(42, (index) => {
    const fall = (time * 1.9 + index * 0.381) % 1;
    const spread = ((index * 29) % 83) - 41;
    const [left, top] = [x + spread * (0.7 + fall * 0.9) - fall * fall * 46, y + fall * 104];
    return `<circle cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" r="${1 + (index % 3) * 0.5}" fill-opacity="${(1 - fall * 0.8).toFixed(2)}"/>`;
  });
  const fans = [-34, 0, 34]
    .map((side) => `<path fill-opacity=".34" d="M${x + side} ${y}q-10 50-62 106q34 14 72 0z"/>`)
    .join('');
  return `<g fill="#FFF">${fans}${drops}</g>`;
}

function drawSpraying(time: number) {
  const x = 246 - 330 * (1 - ease((time + 0.5) / 1.7)) + 7 * Math.sin(time * 1.3);
  const y = 78 + 2.5 * Math.sin(time * 2.9);
  const [behind, before] = [ROWS.slice(0, 4), ROWS.slice(4)];
  return `<path fill="#DCE5E4" d="M0 0h480v270H0z"/><circle cx="392" cy="48" r="20" fill="#FBF0E4"/>
${pass(time, 9, 480, 76, `<path fill="#AEBFB2" d="${HILLS}"/>`)}<path fill="#9DB38F" d="M0 138h480v132H0z"/>
${pass(time, 30, 300, 142, FAR_TREES)}<path fill="#8CA681" d="M0 148h480v122H0z"/>
${behind.map((row) => drawRow(time, row)).join('')}
<ellipse cx="${x - 10}" cy="206" rx="62" ry="7" fill="#111318" fill-opacity=".2"/>
${drawSpray(time, x - 4, y + 36)}${drawFlight(time, x, y, 1.55, 5)}
${before.map((row) => drawRow(time, row)).join('')}`;
}

/** Terraces of tea from the top of the hill at 0 down to its foot. */
const drawTerrace = (index: number) => {
  const y = index * 62;
  const bend = index % 2 ? 26 : -22;
  const edge = `M-20 ${y}q80 ${bend} 155 6t155-4`;
  return `<path fill="${index % 2 ? '#5B8450' : '#648E57'}" d="${edge}v90H-20z"/><g fill="none" stroke-linecap="round">
<path stroke="#47703F" stroke-width="19" stroke-dasharray="15 21" transform="translate(0 27)" d="${edge}"/><path stroke="#7FA763" stroke-width="11" stroke-dasharray="9 27" transform="translate(1 22)" d="${edge}"/>
<path stroke="#D9CBAE" stroke-width="4" transform="translate(0 50)" d="${edge}"/></g>`;
};
const LOWER_TERRACES = repeat(14, (index) => drawTerrace(index + 1));
const PAVILION = `<path fill="#8F6238" d="M-44-56h7V0h-7zM37-56h7V0h-7zM-16-54h5V0h-5zM11-54h5V0h-5z"/><path fill="#6A4A35" d="M-48-14h96v6h-96z"/>
<path fill="#A2522A" d="M-70-50q34-6 52-38h36q18 32 52 38z"/><path fill="#8A4423" d="M12-88h6q18 32 52 38H28q-10-16-16-38z"/><path fill="#5A4030" d="M-5-98H5v12H-5z"/>`;
const FOOT = 880;

function drawLifting(time: number) {
  const climbed = ease((time - 0.5) / 4.4);
  // The camera looks up a moment later than the drone rises.
  const camera = FOOT - 360 - (FOOT - 110) * ease((time - 0.8) / 4.3);
  const drone = FOOT - 190 - (FOOT - 60) * climbed + 3 * Math.sin(time * 2.7);
  const x = 118 + 34 * climbed + 4 * Math.sin(time * 1.1);
  const swing = 4.5 * Math.sin(time * 2.2) * ease(time / 1.5);
  const load = `<g transform="translate(${x.toFixed(2)} ${(drone + 14).toFixed(2)}) rotate(${swing.toFixed(2)}) scale(.62)"><path stroke="#232832" stroke-width="3" d="M0 0v62"/>${drawHangingCargo('crate', 0, 193)}</g>`;
  const world = `${move(66, 10, PAVILION)}${drawOldTree(240, 30, 0.8)}${drawTerrace(0)}${drawOnlooker(0, 226, 66, 0.62)}${LOWER_TERRACES}
<path fill="#CDBB9C" d="M-20 ${FOOT - 16}q150-20 310 0v200H-20z"/>${drawPickup(206, FOOT + 26, 0.62)}${drawOnlooker(3, 56, FOOT + 121, 1.05)}
${load}${drawFlight(time, x, drone, 1.25, 2 * Math.sin(time * 1.7))}`;
  return `<path fill="#E3E6E4" d="M0 0h270v480H0z"/><circle cx="212" cy="70" r="20" fill="#FBF0E4"/>
${move(0, 190 - camera * 0.12, '<path fill="#B7C3BB" d="M0 60L60-20l50 46L176-44l94 90v260H0z"/><path fill="#94A597" d="M176-44l38 36-20 44q-2-40-18-80zM60-20l28 26-16 26q0-30-12-52z"/>')}
${move(0, -camera, world)}`;
}

const VIDEOS: Record<string, Video> = {
  spraying: {
    width: 768,
    height: 432,
    shown: [480, 270],
    seconds: 5,
    cover: 2.4,
    draw: drawSpraying,
  },
  lifting: {
    width: 540,
    height: 960,
    shown: [270, 480],
    seconds: 6,
    cover: 4.9,
    draw: drawLifting,
  },
};

const browser = await chromium.launch({ executablePath: findChromium() ?? undefined });
const page = await browser.newPage();
for (const [name, { width, height, shown, seconds, cover, draw }] of Object.entries(VIDEOS)) {
  const folder = mkdtempSync(path.join(tmpdir(), 'video-'));
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style><svg id="view" width="${width}" height="${height}" viewBox="0 0 ${shown.join(' ')}"></svg>`,
  );
  const takePicture = async (time: number, file: string, quality = 100) => {
    await page.locator('#view').evaluate((view, drawing) => {
      view.innerHTML = drawing;
    }, draw(time));
    await page.screenshot({ path: file, type: 'jpeg', quality });
  };
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame++) {
    await takePicture(frame / FRAMES_PER_SECOND, path.join(folder, `${frame}.jpg`));
  }
  await takePicture(cover, `${FOLDER}/${name}.jpg`, 80);
  // iPhones play this profile and pixel format, and start before the whole file has come.
  const form = '-c:v libx264 -profile:v baseline -pix_fmt yuv420p -movflags +faststart';
  const size = '-level 3.1 -refs 6 -preset veryslow -crf 31 -g 50 -an -y';
  const input = ['-framerate', String(FRAMES_PER_SECOND), '-i', path.join(folder, '%d.jpg')];
  const output = [...form.split(' '), ...size.split(' '), `${FOLDER}/${name}.mp4`];
  execFileSync('ffmpeg', ['-loglevel', 'error', ...input, ...output]);
  rmSync(folder, { recursive: true });
}
await browser.close();
