/*
 * Draws services as outlined tags in a row, followed by the number of those left out.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface ServiceTagsProps {
  /**
   * Must differ from each other, since each name is the key of its tag.
   */
  services: string[];
  /** How many the pilot offers beyond these. */
  moreCount: number;
  style?: StyleProp<ViewStyle>;
}

export function ServiceTags({ services, moreCount, style }: ServiceTagsProps) {
  // The comparison yields false for 0, so nothing is drawn; a bare 0 would be rendered as text
  // outside a Text.
  return (
    <View style={[styles.line, style]}>
      {services.map((service) => (
        <Text key={service} numberOfLines={1} style={styles.tag}>
          {service}
        </Text>
      ))}
      {moreCount > 0 && <Text style={pageText.footnote}>+{moreCount}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: spacing.xs, alignItems: 'center' },
  tag: {
    ...pageText.footnote,
    maxWidth: 112,
    paddingHorizontal: spacing.xs,
    paddingVertical: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.xs,
  },
});
