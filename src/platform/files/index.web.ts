import type { FormFile } from './form-file';
import { readFile } from './read-file';

export { releaseBytes, toArray } from './read-file';
export { readFile };

/** A page has no cache directory: a file gets its address, a `blob:` one, when it is written. */
export function cacheFile(name: string): string {
  return name;
}

export async function downloadFile(url: string, _target: string): Promise<string> {
  return URL.createObjectURL(await readWhole(url));
}

export const copyFile = downloadFile;

/** Without reading the file: a long video would take a second. */
export async function getFileSize(uri: string): Promise<number> {
  const { headers, body } = await fetch(uri);
  await body?.cancel();
  return Number(headers.get('Content-Length'));
}

export async function writeBase64(_target: string, base64: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  return URL.createObjectURL(new Blob([bytes]));
}

export async function deleteFile(uri: string): Promise<void> {
  releaseAddress(uri);
}

/** The browser holds the file behind a `blob:` address until then, or until the window closes. */
export function releaseAddress(uri: string): void {
  URL.revokeObjectURL(uri);
}

/** What a multipart form takes as a file. */
export async function toFormFile({ uri, name, type }: FormFile): Promise<Blob> {
  return new File([await readWhole(uri)], name, { type });
}

async function readWhole(uri: string): Promise<Blob> {
  const bytes = await readFile(uri);
  if (!bytes) throw new Error('The file can not be read');
  return bytes;
}
