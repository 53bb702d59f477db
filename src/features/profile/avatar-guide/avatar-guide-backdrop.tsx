/*
 * Draws one SVG path over the whole area; its even-odd fill leaves the circle within the rectangle
 * unpainted.
 */
import Svg, { Path } from 'react-native-svg';
import { getBackdropPath, type Rect, type Size } from './place-guide';

/** Dims everything but a circle around the target. */
export function AvatarGuideBackdrop({ width, height, targetRect }: Size & { targetRect?: Rect }) {
  // Written as a negation so that NaN is turned away along with 0.
  if (!(width > 0 && height > 0)) return null;
  return (
    <Svg height={height} width={width}>
      <Path
        d={getBackdropPath({ width, height }, targetRect)}
        fill="rgba(0,0,0,0.55)"
        fillRule="evenodd"
      />
    </Svg>
  );
}
