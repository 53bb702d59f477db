import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors, layout, radii, spacing, typography } from '@/ui/theme';

export function ErrorPage({ onReload }: { onReload: () => void }) {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>出错了</Text>
      <Text style={styles.text}>应用遇到了意外错误，请稍后重试</Text>
      <Pressable
        accessibilityRole="button"
        onPress={onReload}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.buttonText}>重新加载</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.lg,
    backgroundColor: colors.background,
  },
  title: { color: colors.text, fontSize: typography.display, fontWeight: '700' },
  text: { color: colors.textSecondary, fontSize: typography.secondary, textAlign: 'center' },
  button: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    marginTop: spacing.sm,
    paddingHorizontal: spacing.xl,
    borderRadius: radii.md,
    backgroundColor: colors.primarySoft,
  },
  buttonText: { color: colors.primary, fontSize: typography.body, fontWeight: '600' },
  pressed: { opacity: 0.7 },
});
