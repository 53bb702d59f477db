import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { colors, spacing, typography } from '@/ui/theme';

export function ErrorPage({ onReload }: { onReload: () => void }) {
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        出错了
      </Text>
      <Text style={styles.text}>应用遇到了意外错误，请稍后重试</Text>
      <Button
        color={colors.primarySoft}
        onPress={onReload}
        title="重新加载"
        titleColor={colors.primary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    backgroundColor: colors.background,
  },
  title: { color: colors.text, fontSize: typography.display, fontWeight: '700' },
  text: { color: colors.textSecondary, fontSize: typography.secondary, textAlign: 'center' },
});
