/*
 * Draws one choice as a row: a white icon on a coloured round badge, then a label that takes the
 * remaining width. While disabled, the row hands that state to its press area and greys the label,
 * but the badge keeps its colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { lightTheme, palette, spacing, typography } from '@/ui/theme';

interface MapRowProps {
  label: string;
  icon: IconProps['icon'];
  badgeColor: string;
  disabled: boolean;
  onPress: () => void;
}

export function MapRow({ label, icon, badgeColor, disabled, onPress }: MapRowProps) {
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      pressedColor={lightTheme.surfaceMuted}
      style={styles.row}
    >
      <View style={[styles.badge, { backgroundColor: badgeColor }]}>
        <Icon color={palette.white} icon={icon} size={20} />
      </View>
      <Text style={[styles.label, disabled && styles.disabled]}>{label}</Text>
    </PressArea>
  );
}

/**
 * The badge is a circle because its radius of 18 is half its side of 36. The row has a least
 * height, not a fixed one, so larger text can stretch it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    backgroundColor: lightTheme.surface,
  },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
  },
  label: { flex: 1, color: lightTheme.text, fontSize: typography.title },
  disabled: { color: lightTheme.textTertiary },
});
