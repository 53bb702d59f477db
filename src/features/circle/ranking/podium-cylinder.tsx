/*
 * Draws one step of the podium as a cylinder that fades out downwards, with a name and an amount
 * on it. All measures derive from width and bodyHeight: the cap is a flat ellipse, the body a path
 * with a curved lower edge. The texts are ordinary views laid over the drawing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Ellipse, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { c, circleTypography } from '@/features/circle/look/circle-tokens';
import { FadeOut } from '@/features/circle/look/fade-out';
import type { PodiumRank } from '@/features/circle/look/rank-crown-icon';
import { useDrawingIds } from '@/features/circle/look/use-drawing-ids';

const COLORS = {
  1: { cap: '#FFF1B8', bodyLeft: '#FFFBE6', bodyRight: '#FAAD14' },
  2: { cap: '#D9F7BE', bodyLeft: '#F6FFED', bodyRight: '#52C41A' },
  3: { cap: '#BAE7FF', bodyLeft: '#E6F7FF', bodyRight: '#1890FF' },
} as const;

/**
 * The second number stays at 1 up to 0.48, then falls in uneven steps to 0 at the very end, so the
 * upper half keeps its full colour.
 */
const FADE = [
  [0, 1],
  [0.48, 1],
  [0.52, 0.82],
  [0.68, 0.38],
  [0.85, 0.08],
  [1, 0],
] as const;

interface PodiumCylinderProps {
  rank: PodiumRank;
  width: number;
  /**
   * Without the cap and the bulge: the whole view is taller.
   */
  bodyHeight: number;
  name: string;
  amount: string;
}

export function PodiumCylinder({ rank, width, bodyHeight, name, amount }: PodiumCylinderProps) {
  const { cap, bodyLeft, bodyRight } = COLORS[rank];
  // The fill finds its gradient by id, and several cylinders stand on one page, so a fixed id
  // could pick up another one's colours in a browser.
  const ids = useDrawingIds('body');
  // With a width of 100 and a body of 80, the radius is 10, bottom 90, bulge 8.5 and the height
  // 98.5.
  const capRadius = Math.round(width * 0.1);
  const bottom = capRadius + bodyHeight;
  const bulge = 0.85 * capRadius;
  const height = bottom + bulge;
  // In that example the sides run from 10 down to 81.5, and the curve between them, pulled towards
  // 92.975, reaches about 87.2 in the middle, well inside the height. The flat upper edge lies at
  // the middle of the cap, which is drawn later and hides it.
  const body = `M0 ${capRadius}V${bottom - bulge}Q${width / 2} ${bottom + 0.35 * bulge} ${width} ${bottom - bulge}V${capRadius}Z`;
  return (
    <View style={{ width, height }}>
      <Svg aria-hidden height={height} width={width}>
        <FadeOut bottom={height} steps={FADE} top={capRadius} width={width}>
          <LinearGradient id={ids.body} x1={0} x2={1} y1={0} y2={0}>
            <Stop offset={0} stopColor={bodyLeft} />
            <Stop offset={1} stopColor={bodyRight} />
          </LinearGradient>
          <Path d={body} fill={`url(#${ids.body})`} />
          <Ellipse cx={width / 2} cy={capRadius} fill={cap} rx={width / 2} ry={capRadius} />
        </FadeOut>
      </Svg>
      <View style={[styles.labels, { top: capRadius + 0.16 * bodyHeight }]}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.amountRow}>
          <Text numberOfLines={1} style={styles.amount}>
            {amount}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The labels let touches through to whatever holds the cylinder.
 */
const styles = StyleSheet.create({
  labels: {
    position: 'absolute',
    left: 0,
    right: 0,
    gap: 2,
    paddingHorizontal: 4,
    pointerEvents: 'none',
  },
  name: { ...circleTypography.podiumName, color: c.text, textAlign: 'center' },
  // Millions are wider than the cylinder.
  amountRow: { marginHorizontal: -20 },
  amount: { ...circleTypography.podiumAmount, color: c.text, textAlign: 'center' },
});
