/*
 * Draws a crown in the colours of places 1 to 3, with the number on it, and lets the whole drawing
 * fade towards its foot. The gradients are defined inside the drawing and referred to by id, so
 * `useDrawingIds` makes those ids differ between crowns on one page. `FadeOut` lies around
 * everything, so crown, ribbon and number fade as one.
 */
import { LinearGradient, Path, Stop, Svg, Text } from 'react-native-svg';
import { FadeOut } from './fade-out';
import { useDrawingIds } from './use-drawing-ids';

const COLORS = {
  1: { main: '#FFD666', mid: '#FAAD14', dark: '#D48806', ribbon: '#FFE58F' },
  2: { main: '#95DE64', mid: '#52C41A', dark: '#389E0D', ribbon: '#B7EB8F' },
  3: { main: '#69C0FF', mid: '#40A9FF', dark: '#096DD9', ribbon: '#91D5FF' },
} as const;

/**
 * Pairs of share and opacity, with the shares rising as gradient stops need them. Over a height of
 * 28 the crown shows in full down to y = 13.4, at 0.22 by y = 21 and not at all at 28. The overall
 * 0.88 multiplies these, so at y = 21 about 0.19 remains.
 */
const FADE = [
  [0, 1],
  [0.48, 1],
  [0.55, 0.72],
  [0.75, 0.22],
  [1, 0],
] as const;

/**
 * Used for the view box and for the size on screen alike, so one unit of the paths is one point.
 * The number's x of 16 is half of this.
 */
const WIDTH = 32;
const HEIGHT = 28;

/**
 * Comes to `1 | 2 | 3`. Callers have to rule out other places first: `COLORS` would give
 * `undefined`, and taking its colours apart would throw.
 */
export type PodiumRank = keyof typeof COLORS;

/** A crown with the place on it. */
export function RankCrownIcon({ rank }: { rank: PodiumRank }) {
  const { main, mid, dark, ribbon } = COLORS[rank];
  const ids = useDrawingIds('crown', 'ribbon');
  // With `userSpaceOnUse` the ends are heights in the drawing, not shares of the painted shape.
  // The ribbon's gradient runs from 12 to 28 while its path starts at 20, so its upper edge is
  // already (20 − 12) / 16 = half way to `mid`.
  const downwards = { gradientUnits: 'userSpaceOnUse', x1: 0, x2: 0, y2: HEIGHT } as const;
  return (
    <Svg aria-hidden height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH}>
      <FadeOut bottom={HEIGHT} opacity={0.88} steps={FADE} width={WIDTH}>
        <LinearGradient {...downwards} id={ids.crown} y1={0}>
          <Stop offset={0} stopColor={main} />
          <Stop offset={0.55} stopColor={mid} />
          <Stop offset={1} stopColor={dark} />
        </LinearGradient>
        <LinearGradient {...downwards} id={ids.ribbon} y1={12}>
          <Stop offset={0} stopColor={ribbon} />
          <Stop offset={1} stopColor={mid} />
        </LinearGradient>
        <Path d="M4 20 6 10 10 14 16 6 22 14 26 10 28 20Z" fill={`url(#${ids.crown})`} />
        <Path d="M6 20H26L24 24 20 21 16 25 12 21 8 24Z" fill={`url(#${ids.ribbon})`} />
        <Text fill="#FFF" fontSize={10} fontWeight="700" textAnchor="middle" x={16} y={19}>
          {rank}
        </Text>
      </FadeOut>
    </Svg>
  );
}
