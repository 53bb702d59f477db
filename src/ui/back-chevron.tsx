import { StyleSheet, View } from 'react-native';

/** Two round-ended strokes on the 24-point icon grid: the one icon that the first page needs. */
export function BackChevron({ color }: { color: string }) {
  return (
    <View style={styles.icon}>
      <View style={[styles.stroke, styles.upper, { backgroundColor: color }]} />
      <View style={[styles.stroke, styles.lower, { backgroundColor: color }]} />
    </View>
  );
}

const LINE = 1.75;
const LENGTH = Math.hypot(7, 7) + LINE;

// The strokes run from the tip at (8, 12) to (15, 5) and (15, 19).
const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  stroke: {
    position: 'absolute',
    left: 11.5 - LENGTH / 2,
    width: LENGTH,
    height: LINE,
    borderRadius: LINE / 2,
  },
  upper: { top: 8.5 - LINE / 2, transform: [{ rotate: '-45deg' }] },
  lower: { top: 15.5 - LINE / 2, transform: [{ rotate: '45deg' }] },
});
