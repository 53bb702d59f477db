/*
 * Two full pages that stand in for the chat while its login isn't done, one with a spinner and one
 * with a notice. They share a centred layout and keep no state, so the caller alone decides when
 * each goes away.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PageLoading } from '@/ui/loading';
import { lightTheme, spacing, typography } from '@/ui/theme';

export function LoginRunning() {
  return (
    <View style={styles.page}>
      <PageLoading loadingText="正在连接聊天服务..." />
    </View>
  );
}

/** Gives way to the chat as soon as the app has got in. */
export function LoginFailed() {
  return (
    <View style={styles.page}>
      <Text style={styles.error}>IM 未登录，请登录后重试</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
    backgroundColor: lightTheme.surface,
  },
  error: { color: lightTheme.danger, fontSize: typography.body, textAlign: 'center' },
});
