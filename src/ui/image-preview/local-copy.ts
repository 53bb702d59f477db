import { takeUnusedMillisecond } from '@/core/unused-millisecond';
import { cacheFile, copyFile, downloadFile } from '@/platform/files';

const KNOWN_EXTENSIONS = ['avif', 'gif', 'heic', 'heif', 'jpeg', 'jpg', 'png', 'webp'];

function findKnownExtension(address: string): string | undefined {
  const [path] = address.split(/[?#]/);
  const extension = path.match(/\.([a-z\d]{2,5})$/i)?.[1].toLowerCase();
  return KNOWN_EXTENSIONS.find((known) => known === extension);
}

/** What the saved copy ends in. */
export function getImageExtension(address: string): string {
  return findKnownExtension(address) ?? 'jpg';
}

export function nameLocalCopy(address: string): string {
  return `preview_${takeUnusedMillisecond()}.${getImageExtension(address)}`;
}

/** The address of a local file with the picture: a new copy, unless it is such a file itself. */
export async function getLocalSaveUri(from: string, name = nameLocalCopy(from)): Promise<string> {
  if (/^file:\/\//i.test(from) && findKnownExtension(from)) return from;
  const target = cacheFile(name);
  return /^https?:\/\//i.test(from) ? downloadFile(from, target) : copyFile(from, target);
}
