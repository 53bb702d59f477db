/*
 * A card with an icon in the accent colour before a text, for a single fact such as a region.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { colors, radii, typography } from '../homepage-theme';

export function InfoCard({ icon, text }: { icon: IconProps['icon']; text: string }) {
  return (
    <View style={styles.card}>
      <Icon color={colors.accent} icon={icon} size={16} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so a long one wraps.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 16,
    borderRadius: radii.md,
    backgroundColor: colors.card,
  },
  text: { flex: 1, color: colors.text, fontSize: typography.body, lineHeight: 20 },
});
