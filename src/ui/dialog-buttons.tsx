import { Pressable, StyleSheet, Text, View } from 'react-native';
import { layout, lightTheme, palette, radii, spacing, typography } from '@/ui/theme';

interface DialogButton {
  label: string;
  onPress: () => void;
}

interface DialogButtonsProps {
  secondary: DialogButton;
  primary: DialogButton;
  primaryColor?: string;
}

/** The two answers at the foot of a dialog, side by side. */
export function DialogButtons({ secondary, primary, primaryColor }: DialogButtonsProps) {
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={secondary.onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.secondaryText}>{secondary.label}</Text>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        onPress={primary.onPress}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: primaryColor ?? lightTheme.primary },
          pressed && styles.pressed,
        ]}
      >
        <Text style={styles.primaryText}>{primary.label}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
  button: {
    flex: 1,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.md,
    backgroundColor: lightTheme.surfaceMuted,
  },
  pressed: { opacity: 0.7 },
  secondaryText: { color: lightTheme.textSecondary, fontSize: typography.body },
  primaryText: { color: palette.white, fontSize: typography.body, fontWeight: '600' },
});
