import { ActivityIndicator, StyleSheet } from 'react-native';

/** Turns over the middle of its parent, which can still be used. */
export function Loading({ color }: { color: string }) {
  return <ActivityIndicator aria-label="加载中" color={color} size="large" style={styles.over} />;
}

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
