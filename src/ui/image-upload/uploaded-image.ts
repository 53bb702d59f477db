import { resolveLocalImageUrl } from '@/ui/image-url';

export interface UploadedImage {
  /** Where the picked file lies on this device. */
  uri: string;
  /** What the server gets: the key of the stored picture, or what a pre-filled form had. */
  url: string;
}

export function getShownAddress({ uri, url }: UploadedImage): string {
  return url ? resolveLocalImageUrl(url) : uri;
}
