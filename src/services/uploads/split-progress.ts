import { getFileSize } from '@/platform/files';
import type { OnProgress } from './types';

/**
 * Gives a function for each file that takes the share of it that has arrived. `onProgress` gets the
 * share of all their bytes, and 1 only once every file is there.
 */
export async function splitProgress(uris: string[], onProgress?: OnProgress) {
  if (!onProgress) return uris.map(() => () => {});
  const sizes = await Promise.all(uris.map(readSize));
  const total = sizes.reduce((sum, size) => sum + size, 0);
  const shares = uris.map(() => 0);
  return uris.map((_, index) => (share: number) => {
    // A file that fails and is sent again takes nothing back.
    if (share <= shares[index]) return;
    shares[index] = share;
    const arrived = sizes.reduce((sum, size, place) => sum + size * shares[place], 0);
    onProgress(shares.every((one) => one === 1) ? 1 : arrived / total);
  });
}

/** Whoever reads the file next tells why it can't be read. */
const readSize = async (uri: string) => Math.max(1, await getFileSize(uri).catch(() => 0));
