/**
 * What draws the line icons in the browser, by `metro.config.cjs`. There `react-native-svg` would only
 * hand their shapes on, and it's 47 kB.
 */
export const Svg = 'svg';
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const Line = 'line';
export const Path = 'path';
export const Polygon = 'polygon';
export const Polyline = 'polyline';
export const Rect = 'rect';
