import { type Size, StoreName, TUIStore } from '@/platform/im';

/** Of a picture or video; one that was just sent from here has none of its own yet. */
export function getMediaSize({ url, width, height }: Size & { url: string }): Size {
  const known = TUIStore.getData(StoreName.CUSTOM, 'localImageAndVideoInfo')?.get(url);
  return width && height ? { width, height } : (known ?? { width, height });
}
