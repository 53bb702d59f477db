import { readdirSync, readFileSync } from 'node:fs';
import type { StoredObject } from '../stored-objects';

const FOLDER = 'sandbox/world/goods/clips';

/** What courses show of themselves, by its key among the images. */
export const COURSE_CLIPS = readdirSync(FOLDER).map((file): [string, StoredObject] => [
  `clips/${file}`,
  { type: 'video/mp4', bytes: readFileSync(`${FOLDER}/${file}`) },
]);
