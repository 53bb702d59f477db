import { readFileSync } from 'node:fs';
import { DRONE_SCENES } from './drone-scenes';

const DRONE = readFileSync('sandbox/pictures/drone.svg', 'utf8');
const PARKED_DRONE = DRONE.replace(/^.*fill-opacity.*\n/gm, '');

/** What the drone does, drawn beneath it. */
const WORK = {
  parked: `<ellipse cx="250" cy="304" rx="176" ry="38" fill="#B4562A"/>
<ellipse cx="250" cy="300" rx="176" ry="38" fill="#EFE7DD"/>
<ellipse cx="250" cy="300" rx="158" ry="32" fill="none" stroke="#C9652A" stroke-width="4"/>
<ellipse cx="256" cy="302" rx="96" ry="11" fill="#111318" fill-opacity=".28"/>`,
  spraying: [176, 240, 304]
    .map((x) => `<path fill="#FFF" fill-opacity=".5" d="M${x} 168l-30 104q30 12 60 0z"/>`)
    .join(''),
  lifting: `<path stroke="#232832" stroke-width="3" fill="none" d="M244 150v76l-30 26M244 226l30 26"/>
<path fill="#C9652A" d="M206 254h76l-6 48h-64z"/><path fill="#AA501E" d="M250 254h32l-6 48h-26z"/>
<path fill="#8D4520" d="M200 248h88v10h-88z"/>`,
  cleaning: `<path fill="#111318" d="M196 168h58l8 5-8 5h-58z"/><path fill="#FFF" fill-opacity=".7" d="M262 173l60-36v72z"/>
<path stroke="#3A3E47" stroke-width="4" fill="none" d="M168 182c-10 60 30 90 10 180"/>
<circle cx="318" cy="150" r="13" fill="#FFF"/><circle cx="322" cy="176" r="17" fill="#FFF"/><circle cx="312" cy="200" r="10" fill="#FFF"/>`,
  surveying: '<path fill="#FFF" fill-opacity=".3" d="M240 164L96 318q144 44 288 0z"/>',
} as const;

/** Left upper corner of the drone, and how large it is. */
const PLACES = {
  parked: [62, 134, 3.3],
  spraying: [58, 20, 3.2],
  lifting: [80, 22, 2.8],
  cleaning: [14, 46, 2.6],
  surveying: [80, 40, 2.8],
} as const;

interface Photo {
  scene: keyof typeof DRONE_SCENES;
  work: keyof typeof WORK;
  /** Colours of the tank, in the light and in the shade. */
  tank: readonly [string, string];
}

const ORANGE = ['#C9652A', '#8C4C26'] as const;
const WHITE = ['#EDEBE6', '#B9B5AC'] as const;
const TEAL = ['#3E7C74', '#2C5A54'] as const;
const BLUE = ['#4C708F', '#34506B'] as const;
const YELLOW = ['#D9A441', '#A5762A'] as const;

const PHOTOS: Record<string, Photo> = {
  1: { scene: 'yard', work: 'parked', tank: ORANGE },
  2: { scene: 'paddy', work: 'spraying', tank: ORANGE },
  3: { scene: 'mountain', work: 'lifting', tank: ORANGE },
  4: { scene: 'orchard', work: 'spraying', tank: WHITE },
  5: { scene: 'paddy', work: 'parked', tank: WHITE },
  6: { scene: 'facade', work: 'cleaning', tank: TEAL },
  7: { scene: 'yard', work: 'parked', tank: TEAL },
  8: { scene: 'paddy', work: 'surveying', tank: BLUE },
  9: { scene: 'mountain', work: 'surveying', tank: BLUE },
  10: { scene: 'paddy', work: 'spraying', tank: YELLOW },
  11: { scene: 'yard', work: 'parked', tank: YELLOW },
  12: { scene: 'mountain', work: 'lifting', tank: WHITE },
  13: { scene: 'orchard', work: 'lifting', tank: WHITE },
  14: { scene: 'facade', work: 'cleaning', tank: ORANGE },
};

/** A pilot's photo of a drone, by its number. */
export function drawDronePhoto(number: string): string | undefined {
  const photo = PHOTOS[number];
  if (!photo) return undefined;
  const [light, shade] = photo.tank;
  const drone = (photo.work === 'parked' ? PARKED_DRONE : DRONE)
    .replaceAll('#C9652A', light)
    .replaceAll('#8C4C26', shade);
  const [x, y, scale] = PLACES[photo.work];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="360" viewBox="0 0 480 360">
${DRONE_SCENES[photo.scene]}
${WORK[photo.work]}
<g transform="translate(${x} ${y}) scale(${scale})">${drone}</g>
</svg>`;
}
