/*
 * Draws an unread count as a red pill, or nothing at zero and below.
 */
import { StyleSheet, Text, View } from 'react-native';

/** Lies over the corner of the icon that it stands beside. */
export function UnreadBadge({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <View aria-hidden style={styles.pill}>
      <Text style={styles.count}>{count > 99 ? '99+' : count}</Text>
    </View>
  );
}

/**
 * Absolute, so the icon doesn't shift. Radius 9 on an 18 minimum makes one digit a circle; wider
 * text stretches it.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: -6,
    right: -12,
    minWidth: 18,
    minHeight: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: '#FF3B30',
  },
  count: { color: '#FFFFFF', fontSize: 10, fontWeight: 'bold' },
});
