import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { layout, lightTheme, palette, radii, spacing, typography } from './theme';

interface ButtonProps {
  title: string;
  onPress: () => void;
  color?: string;
  titleColor?: string;
  style?: StyleProp<ViewStyle>;
}

export function Button({
  title,
  onPress,
  color = lightTheme.primary,
  titleColor = palette.white,
  style,
}: ButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: color },
        pressed && styles.pressed,
        style,
      ]}
    >
      <Text style={[styles.title, { color: titleColor }]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xl,
    borderRadius: radii.md,
  },
  pressed: { opacity: 0.7 },
  title: { fontSize: typography.body, fontWeight: '600' },
});
