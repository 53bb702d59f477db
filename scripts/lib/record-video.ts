import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from '@playwright/test';
import type { Sound, Video } from '../../sandbox/pictures/videos/motion';

const FRAMES_PER_SECOND = 25;
/** The coarser, the smaller the file; it becomes coarser until the file is small enough. */
const FINEST = 29;
const MOST_BYTES = 385_000;

/** Four rotors that never turn equally fast, each with two overtones. */
const ROTORS = [142, 147, 153, 161]
  .flatMap((tone) => [1, 2, 3].map((over) => `${0.09 / over}*sin(${2 * over * tone}*PI*t)`))
  .join('+');
/** Calls of two birds, every three and every four seconds or so. */
const BIRDS = [
  [3400, 9, 2.7],
  [2700, 6, 3.9],
]
  .map(
    ([tone, trill, pause]) =>
      `0.1*sin(2*PI*${tone}*t+60*sin(2*PI*${trill}*t))*pow(sin(PI*mod(t,${pause})/0.6),2)*lt(mod(t,${pause}),0.6)`,
  )
  .join('+');
/** What ffmpeg makes each sound of. */
const SOUNDS: Record<Sound, string> = {
  birds: `aevalsrc='${BIRDS}'`,
  rotors: `aevalsrc='${ROTORS}',tremolo=f=5:d=0.2`,
  street: 'anoisesrc=color=brown:amplitude=0.8:seed=4,lowpass=f=320,tremolo=f=0.2:d=0.5',
  water: 'anoisesrc=color=pink:amplitude=0.3:seed=3,highpass=f=700,lowpass=f=4000',
  wind: 'anoisesrc=color=brown:amplitude=0.9:seed=2,lowpass=f=600,highpass=f=90,tremolo=f=0.3:d=0.7',
};

function mixSounds(sounds: Video['sounds'], seconds: number) {
  const tracks = Object.entries(sounds ?? {});
  if (tracks.length === 0) return ['-an'];
  const sources = tracks.map(
    ([name, volume], index) => `${SOUNDS[name as Sound]},volume=${volume * 0.5}[s${index}]`,
  );
  const names = tracks.map((_, index) => `[s${index}]`).join('');
  // Short fades, so that the loop doesn't click.
  const end = `afade=d=0.1,afade=t=out:st=${seconds - 0.1}:d=0.1`;
  const filter = `${sources.join(';')};${names}amix=inputs=${tracks.length}:normalize=0,atrim=end=${seconds},${end}[sound]`;
  const form = '-map 0:v -map [sound] -c:a aac -b:a 32k -ac 1 -ar 32000';
  return ['-filter_complex', filter, ...form.split(' ')];
}

interface Shape {
  width: number;
  /** Of the drawing that fills the picture. */
  shown: readonly [width: number, height: number];
  /** Where the cover goes, if it is a file. */
  cover?: string;
}

export async function recordVideo(page: Page, video: Video, file: string, shape: Shape) {
  const { seconds, draw, sounds } = video;
  const folder = mkdtempSync(path.join(tmpdir(), 'video-'));
  const { width, shown } = shape;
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
  if (shape.cover) await takePicture(video.cover, shape.cover, 80);
  // iPhones play this profile and pixel format, and start before the whole file has come.
  const form = '-c:v libx264 -profile:v baseline -pix_fmt yuv420p -movflags +faststart';
  const size = '-level 3.1 -refs 6 -preset veryslow -psy-rd 0:0 -g 250';
  const input = ['-framerate', String(FRAMES_PER_SECOND), '-i', path.join(folder, '%d.jpg')];
  const output = [...mixSounds(sounds, seconds), ...form.split(' '), ...size.split(' ')];
  let quantizer = FINEST;
  do {
    const options = [...input, ...output, '-crf', String(quantizer++), '-y', file];
    execFileSync('ffmpeg', ['-loglevel', 'error', ...options]);
  } while (statSync(file).size > MOST_BYTES);
  rmSync(folder, { recursive: true });
}
