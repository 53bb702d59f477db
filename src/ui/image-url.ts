import { IMAGE_BASE_URL } from '@/core/http';

/**
 * The address of a picture as an endpoint gives it: a storage key, a path, a full address or a record
 * with one of these. Empty when there is nothing to show. A base that isn't text is ignored, so this
 * can be handed to a list's `map`.
 */
export function resolveImageUrl(value: unknown, base?: unknown): string {
  const address = textOf(value).trim();
  if (!address || isFullUrl(address)) return address;
  const host = (typeof base === 'string' && base.trim()) || IMAGE_BASE_URL;
  return `${host.replace(/\/$/, '')}/${address.replace(/^\//, '')}`;
}

/** For a picture that may lie on this device: such an address is complete too. */
export function resolveLocalImageUrl(address: string): string {
  return /^(file|content):\/\//.test(address) ? address : resolveImageUrl(address);
}

export function resolveImageUrls(values: unknown, base?: unknown): string[] {
  if (!Array.isArray(values)) return [];
  return values.map((value) => resolveImageUrl(value, base)).filter(Boolean);
}

function textOf(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value !== 'object' || value === null) return '';
  const { url, uri } = value as { url?: unknown; uri?: unknown };
  const address = url ?? uri;
  return typeof address === 'string' ? address : '';
}

function isFullUrl(value: string): boolean {
  return /^https?:\/\//.test(value);
}

class ImageUrlHelper {
  readonly resolve = resolveImageUrl;
  readonly resolveBatch = resolveImageUrls;
  readonly isFullUrl = isFullUrl;
  readonly isRelativePath = (value: string) => !isFullUrl(value);
  readonly getBaseUrl = () => IMAGE_BASE_URL;

  setBaseUrl(_value: string) {
    console.warn('[ImageUrl] The base address is a build setting');
  }
}

export const imageUrlHelper = new ImageUrlHelper();
