import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from '@playwright/test';
import type { Clip } from '../../sandbox/pictures/videos/motion';
import { mixSounds } from './video-sounds';

const FRAMES_PER_SECOND = 25;
/** The coarser, the smaller the file; it becomes coarser until the file is small enough. */
const FINEST = 29;
const MOST_BYTES = 385_000;

interface Shape {
  width: number;
  /** Of the drawing that fills the picture. */
  shown: readonly [width: number, height: number];
  finest?: number;
  /** Which moment is its cover, and where that goes, if it is a file. */
  cover?: readonly [time: number, file: string];
}

export async function recordVideo(page: Page, video: Clip, file: string, shape: Shape) {
  const { seconds, draw, sounds } = video;
  const folder = mkdtempSync(path.join(tmpdir(), 'video-'));
  const { width, shown, finest = FINEST } = shape;
  const height = (width * shown[1]) / shown[0];
  await page.setViewportSize({ width, height });
  await page.setContent(
    `<style>body { margin: 0 } svg { display: block }</style><svg id="view" width="${width}" height="${height}" viewBox="0 0 ${shown.join(' ')}"></svg>`,
  );
  const takePicture = async (time: number, picture: string, quality = 100) => {
    await page.locator('#view').evaluate((view, drawing) => {
      view.innerHTML = drawing;
    }, draw(time));
    await page.screenshot({ path: picture, type: 'jpeg', quality });
  };
  for (let frame = 0; frame < seconds * FRAMES_PER_SECOND; frame++) {
    await takePicture(frame / FRAMES_PER_SECOND, path.join(folder, `${frame}.jpg`));
  }
  if (shape.cover) await takePicture(...shape.cover, 80);
  // iPhones play this profile and pixel format, and start before the whole file has come.
  const form = '-c:v libx264 -profile:v baseline -pix_fmt yuv420p -movflags +faststart';
  const size = '-level 3.1 -refs 6 -preset veryslow -psy-rd 0:0 -g 250';
  const input = ['-framerate', String(FRAMES_PER_SECOND), '-i', path.join(folder, '%d.jpg')];
  const output = [...mixSounds(sounds, seconds), ...form.split(' '), ...size.split(' ')];
  let quantizer = finest;
  do {
    const options = [...input, ...output, '-crf', String(quantizer++), '-y', file];
    execFileSync('ffmpeg', ['-loglevel', 'error', ...options]);
  } while (statSync(file).size > MOST_BYTES);
  rmSync(folder, { recursive: true });
}
