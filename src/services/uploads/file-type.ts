/*
 * Works out a picked file's extension, MIME type and name from whatever the picker supplied, with
 * JPEG as the fallback.
 */
import { takeUnusedMillisecond } from '@/core/unused-millisecond';
import type { UploadAsset } from './types';

const MIME_TYPES = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['gif', 'image/gif'],
  ['webp', 'image/webp'],
  ['heic', 'image/heic'],
  ['heif', 'image/heif'],
]);

export function getFileExtension(uri: string, fileName?: string): string {
  // A file name outranks the address even without an extension: 'photo' gives 'jpg' although the
  // address ends in .png. The query is cut off only from an address.
  const name = fileName || uri.split('?', 1)[0];
  return name.match(/\.([a-z\d]+)$/i)?.[1].toLowerCase() ?? 'jpg';
}

export function resolveMimeType(uri: string, fileName?: string, mimeType?: string): string {
  return mimeType || MIME_TYPES.get(getFileExtension(uri, fileName)) || 'image/jpeg';
}

export function resolveFileName({ uri, fileName }: UploadAsset): string {
  return fileName || `image_${takeUnusedMillisecond()}.${getFileExtension(uri)}`;
}
