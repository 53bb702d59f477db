/*
 * Draws what stands over a web page or in its place: a cover, a thin progress bar and an error
 * page. None of them keeps state; whoever mounts them decides when they show, and hands in the
 * progress and the retry.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, spacing } from '@/ui/theme';

const LEAST_PERCENT = 8;

/** Hides a view whose first page is on its way. */
export function PageCover() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.centred]}>
      <LoadingIndicator size="page" />
    </View>
  );
}

export function PageProgress({ progress }: { progress: number }) {
  // Turns 0 to 1 into a percentage with a lower limit, so that a load at 0 still shows a bar: 0.05
  // gives 5 and is raised to 8, while 0.5 gives 50.
  const percent = Math.max(progress * 100, LEAST_PERCENT);
  return (
    <View style={styles.track}>
      <View style={[styles.bar, { width: `${percent}%` }]} />
    </View>
  );
}

/** Without a retry for what no view can open. */
export function PageFailure({ onRetry }: { onRetry?: () => void }) {
  return (
    <View style={[styles.page, styles.centred]}>
      <Text style={styles.text}>页面加载失败</Text>
      {onRetry && <Button onPress={onRetry} title="点击重试" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    backgroundColor: lightTheme.surface,
  },
  text: { ...pageText.body, color: lightTheme.textSecondary },
  track: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: lightTheme.border,
  },
  bar: { height: 2, backgroundColor: palette.green },
});
