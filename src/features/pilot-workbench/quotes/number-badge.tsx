/*
 * Draws the number badge in front of a list item and shares its default size, so that others can
 * line up with it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii } from '@/ui/theme';

/** Numbers the items of a list, from 1. */
export function NumberBadge({ index, size = BADGE_SIZE }: { index: number; size?: number }) {
  // minWidth lets a longer number widen the badge, while its height stays fixed.
  return (
    <View style={[styles.badge, { minWidth: size, height: size }]}>
      <Text style={styles.number}>{index + 1}</Text>
    </View>
  );
}

export const BADGE_SIZE = 20;

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chrome,
  },
  number: { ...pageText.footnote, color: firstLevelTheme.chromeText, fontWeight: '600' },
});
