import { File, Paths } from 'expo-file-system';
import type { FormFile } from './form-file';

export { readFile, releaseBytes, toArray } from './read-file';

/** The address of a file in the cache directory, which the system may empty. */
export function cacheFile(name: string): string {
  return new File(Paths.cache, name).uri;
}

export async function downloadFile(url: string, target: string): Promise<string> {
  return (await File.downloadFileAsync(url, new File(target), { idempotent: true })).uri;
}

export async function copyFile(from: string, target: string): Promise<string> {
  await new File(from).copy(new File(target), { overwrite: true });
  return target;
}

export async function getFileSize(uri: string): Promise<number> {
  return new File(uri).size;
}

export async function writeBase64(target: string, base64: string): Promise<string> {
  new File(target).write(base64, { encoding: 'base64' });
  return target;
}

/** For temporary files: one that can't be deleted stays until the system empties the cache. */
export async function deleteFile(uri: string): Promise<void> {
  try {
    new File(uri).delete();
  } catch {
    // Nothing depends on it.
  }
}

/** For files that nobody shows any more. Here the system empties the cache where they lie. */
export function releaseAddress(_uri: string): void {}

/** What a multipart form takes as a file: here the address, from which the system reads it. */
export async function toFormFile(file: FormFile): Promise<Blob> {
  return file as unknown as Blob;
}
