import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii } from '@/ui/theme';

/** Numbers the items of a list, from 1. */
export function NumberBadge({ index }: { index: number }) {
  return (
    <View style={styles.badge}>
      <Text style={styles.number}>{index + 1}</Text>
    </View>
  );
}

export const BADGE_SIZE = 20;

const styles = StyleSheet.create({
  badge: {
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: firstLevelTheme.chrome,
  },
  number: { ...pageText.footnote, color: firstLevelTheme.chromeText, fontWeight: '600' },
});
