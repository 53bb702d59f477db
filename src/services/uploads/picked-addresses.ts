import { releaseAddress } from '@/platform/files';

/** Far more than the forms that are open together show. */
const MOST_PICKS = 50;
const picks: string[][] = [];

/** A page tells nobody when it is done with what was picked for it, so the oldest make room. */
export function keepPicked<Picked extends { uri: string }>(files: Picked[]): Picked[] {
  if (files.length > 0) picks.push(files.map(({ uri }) => uri));
  if (picks.length > MOST_PICKS) picks.shift()?.forEach(releaseAddress);
  return files;
}
