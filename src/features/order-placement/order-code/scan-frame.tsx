/*
 * Marks the place for a code with plain views: each corner is a small box that draws just its two
 * outer borders, so the middle stays see-through.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from '@/ui/theme';

/** Four corner marks around the place for the code. */
export function ScanFrame() {
  return (
    <View style={styles.frame}>
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </View>
  );
}

/**
 * Shared by all four corners, so that they keep matching.
 */
const LINE = 4;
const BEND = 8;

/**
 * The frame lets touches through to what lies beneath. Each corner is pinned to two of its edges,
 * and two marks of 32 leave 250 - 64 = 186 points open on every side.
 */
const styles = StyleSheet.create({
  frame: { width: 250, height: 250, pointerEvents: 'none' },
  corner: { position: 'absolute', width: 32, height: 32, borderColor: palette.white },
  topLeft: {
    top: 0,
    left: 0,
    borderTopWidth: LINE,
    borderLeftWidth: LINE,
    borderTopLeftRadius: BEND,
  },
  topRight: {
    top: 0,
    right: 0,
    borderTopWidth: LINE,
    borderRightWidth: LINE,
    borderTopRightRadius: BEND,
  },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: LINE,
    borderLeftWidth: LINE,
    borderBottomLeftRadius: BEND,
  },
  bottomRight: {
    right: 0,
    bottom: 0,
    borderRightWidth: LINE,
    borderBottomWidth: LINE,
    borderBottomRightRadius: BEND,
  },
});
