/*
 * Draws the full-screen error message with a single button. It holds no state and leaves it to
 * onReload to bring the content back.
 */
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Heading } from '@/ui/heading';
import { darkText } from '@/ui/text-styles';
import { colors, spacing } from '@/ui/theme';

/**
 * In ErrorBoundary, onReload clears the caught error, which takes this page away.
 */
export function ErrorPage({ onReload }: { onReload: () => void }) {
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Heading style={darkText.display} title="出错了" />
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

/**
 * flex lets the page fill its parent, so the message sits in the middle of the space that the
 * failed content had.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    backgroundColor: colors.background,
  },
  text: { ...darkText.secondary, textAlign: 'center' },
});
