/*
 * Names uploaded objects and builds their addresses, with exactly one slash between base and key.
 */
import type { StsCredentials } from '@/services/api/cos';
import { getFileExtension } from './file-type';

/** `prefix/20250312/1741769091000_k3v9x0aq.jpg`, with the day in UTC. */
export function generateCosObjectKey(uri: string, prefix = 'uploads', fileName?: string): string {
  const now = new Date();
  const day = now.toISOString().slice(0, 10).replaceAll('-', '');
  // Drops the leading "0." and fills up short fractions: 0.5 is "0.i" in base 36 and becomes
  // "i0000000".
  const random = Math.random().toString(36).slice(2, 10).padEnd(8, '0');
  return `${prefix}/${day}/${now.getTime()}_${random}.${getFileExtension(uri, fileName)}`;
}

export function buildCosObjectUrl(base: string, key: string): string {
  return `${base.replace(/\/$/, '')}/${key.replace(/^\//, '')}`;
}

/** Where the storage service takes the object. */
export function getUploadUrl({ endpoint, bucket, region }: StsCredentials, key: string): string {
  const base = endpoint || `https://${bucket}.cos.${region}.myqcloud.com`;
  // Encoded piece by piece, since encoding the whole key would turn its slashes into %2F.
  return buildCosObjectUrl(base, key.split('/').map(encodeURIComponent).join('/'));
}
