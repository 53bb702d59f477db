import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { palette, radii, spacing, typography } from './theme';

interface PictureCounterProps {
  text: string;
  /** Its place over the pictures. */
  style: StyleProp<TextStyle>;
}

/** Says which one of several pictures shows. */
export function PictureCounter({ text, style }: PictureCounterProps) {
  return <Text style={[styles.counter, style]}>{text}</Text>;
}

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    overflow: 'hidden',
    paddingHorizontal: spacing.xs,
    borderRadius: radii.pill,
    // Readable on light pictures too.
    backgroundColor: 'rgba(18, 18, 22, 0.56)',
    color: palette.white,
    fontSize: typography.footnote,
    fontVariant: ['tabular-nums'],
    lineHeight: 22,
    pointerEvents: 'none',
  },
});
