import { group } from './group';

/** `white` for dark backgrounds, `dark` for light ones. */
export const spinnerImages = group({
  white: require('../../../assets/images/spinner/white.webp'),
  dark: require('../../../assets/images/spinner/dark.webp'),
});
