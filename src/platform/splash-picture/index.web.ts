import type { ImageProps } from '@/platform/image';

/** `index.html` has shown it already, under this address. */
export const splashPicture: ImageProps['source'] = '/splash.svg';
