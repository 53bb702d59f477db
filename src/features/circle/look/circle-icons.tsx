/*
 * Draws the circle's small vector icons with react-native-svg, each in a square view box that
 * `size` scales: 12 units a side, 16 for the play badge. The icons are hidden from screen readers,
 * so whatever pressable holds one has to carry the label. The crown comes from its own module and
 * is passed on here, so that callers find it beside the others.
 */
import { Circle, Path, Svg } from 'react-native-svg';

export { RankCrownIcon } from './rank-crown-icon';

interface CircleIconProps {
  size?: number;
  color?: string;
}

const GREY = '#999999';
/**
 * Shared by both hearts, so going from filled to outlined never shifts the shape. It spans x 1 to
 * 11, so the outline's stroke of 1 reaches from 0.5 to 11.5 and isn't cut off by the 12-unit box.
 */
const HEART =
  'M6 10.5C2.8 8.2 1 6.4 1 4A2.5 2.5 0 0 1 3.5 1.5C4.6 1.5 5.5 2 6 2.8 6.5 2 7.4 1.5 8.5 1.5A2.5 2.5 0 0 1 11 4C11 6.4 9.2 8.2 6 10.5Z';

export function ChevronRightIcon({ size = 12, color = GREY }: CircleIconProps) {
  return (
    <Svg aria-hidden fill="none" height={size} viewBox="0 0 12 12" width={size}>
      <Path
        d="M4.5 2.5 8 6 4.5 9.5"
        stroke={color}
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth={1.5}
      />
    </Svg>
  );
}

export function EyeIcon({ size = 12, color = GREY }: CircleIconProps) {
  return (
    <Svg aria-hidden fill="none" height={size} viewBox="0 0 12 12" width={size}>
      {/* The lids reach half as far as their control points. */}
      <Path d="M1 6Q6-1 11 6 6 13 1 6Z" stroke={color} strokeLinejoin="round" strokeWidth={1} />
      <Circle cx={6} cy={6} fill={color} r={1.5} />
    </Svg>
  );
}

/**
 * Takes no colour: the see-through black disc sets the white triangle off from whatever picture
 * lies below. The triangle's corners average x = 7.8, so it looks centred although it spans 6 to
 * 11.4.
 */
export function FeedPlayBadge({ size = 16 }: Pick<CircleIconProps, 'size'>) {
  return (
    <Svg aria-hidden height={size} viewBox="0 0 16 16" width={size}>
      <Circle cx={8} cy={8} fill="#000" fillOpacity={0.45} r={8} />
      <Path d="M6 4.6 11.4 8 6 11.4Z" fill="#FFF" />
    </Svg>
  );
}

export function HeartIcon({ size = 12, color = '#FF4D4F' }: CircleIconProps) {
  return (
    <Svg aria-hidden height={size} viewBox="0 0 12 12" width={size}>
      <Path d={HEART} fill={color} />
    </Svg>
  );
}

export function HeartOutlineIcon({ size = 12, color = '#FFFFFF' }: CircleIconProps) {
  return (
    <Svg aria-hidden fill="none" height={size} viewBox="0 0 12 12" width={size}>
      <Path d={HEART} stroke={color} strokeWidth={1} />
    </Svg>
  );
}
