/*
 * Bundles the splash picture with the app, as an image source.
 */
import type { ImageProps } from '@/platform/image';

export const splashPicture: ImageProps['source'] = require('../../../public/splash.svg');
