/*
 * Turns a photo number into SVG text by looking up a scene, a kind of work and a tank colour, then
 * laying the drone's drawing over the scene's. Both share one space of 480 by 360, and the scene
 * comes first because SVG paints later elements on top. An unknown number gives undefined.
 */
import { type DroneWork, drawDroneAtWork, type TankColor } from './drone-at-work';
import { DRONE_SCENES } from './drone-scenes';

interface Photo {
  scene: keyof typeof DRONE_SCENES;
  work: DroneWork;
  tank: TankColor;
}

const PHOTOS: Record<string, Photo> = {
  1: { scene: 'yard', work: 'parked', tank: 'orange' },
  2: { scene: 'paddy', work: 'spraying', tank: 'orange' },
  3: { scene: 'mountain', work: 'lifting', tank: 'orange' },
  4: { scene: 'orchard', work: 'spraying', tank: 'white' },
  5: { scene: 'paddy', work: 'parked', tank: 'white' },
  6: { scene: 'glass', work: 'cleaning', tank: 'teal' },
  7: { scene: 'yard', work: 'parked', tank: 'teal' },
  8: { scene: 'paddy', work: 'surveying', tank: 'blue' },
  9: { scene: 'mountain', work: 'surveying', tank: 'blue' },
  10: { scene: 'paddy', work: 'spraying', tank: 'yellow' },
  11: { scene: 'yard', work: 'parked', tank: 'yellow' },
  12: { scene: 'mountain', work: 'lifting', tank: 'white' },
  13: { scene: 'orchard', work: 'lifting', tank: 'white' },
  14: { scene: 'stone', work: 'cleaning', tank: 'orange' },
};

/** A pilot's photo of a drone, by its number. */
export function drawDronePhoto(number: string): string | undefined {
  // Without this check an inherited name such as toString would find a function instead of a
  // photo.
  if (!Object.hasOwn(PHOTOS, number)) return undefined;
  const photo = PHOTOS[number];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="360" viewBox="0 0 480 360">
${DRONE_SCENES[photo.scene]}${drawDroneAtWork(photo.work, photo.tank)}
</svg>`;
}
