import { releaseAddress } from '@/platform/files';

/** A large picture is still being written after the press. */
const WRITING_MS = 60_000;

/** A page has no album: a picture is downloaded, which needs no permission. */
export async function hasAlbumPermission(): Promise<boolean> {
  return true;
}

export const requestAlbumPermission = hasAlbumPermission;

/** The address is good for this one time. */
export async function saveToAlbum(uri: string, name: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
  setTimeout(() => releaseAddress(uri), WRITING_MS);
}
