import type { ViewStyle } from 'react-native';

/** A style that fills a view with a gradient, written as in CSS. */
export const gradient = (css: string) => ({ backgroundImage: css }) as ViewStyle;
