/*
 * Shows one of three things in place of a list's rows: a spinner, an error with an optional retry,
 * or a text saying that there is nothing. Loading wins over an error, and an error wins over the
 * empty text. The component keeps no state, so the caller's props alone decide what is drawn.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { DEFAULT_LOADING_TEXT } from '@/core/loading';
import { SectionLoading } from './loading/section-loading';
import { PressArea } from './press-area';
import { layout, lightTheme, palette, radii, spacing, typography } from './theme';

interface Looks {
  loadingText?: string;
  emptyText?: string;
  retryText?: string;
  style?: StyleProp<ViewStyle>;
}

/** Given together: who shows a load but forgets its failure would have it read as empty. */
interface LoadState {
  loading?: boolean;
  error: string | null | undefined;
  /** None where another try can't help. */
  onRetry: (() => unknown) | undefined;
}

/**
 * Either the load members come as a set or none of them is given. Passing just `loading` fails to
 * compile, because `error` and `onRetry` must then be written out too, even if they are undefined.
 */
type ListEmptyStateProps = Looks & (LoadState | { [Member in keyof LoadState]?: never });

export function ListEmptyState({
  loading = false,
  error = null,
  onRetry,
  loadingText = DEFAULT_LOADING_TEXT,
  emptyText = '暂无数据',
  retryText = '重试',
  style,
}: ListEmptyStateProps) {
  // An empty `error` is falsy, so it shows `emptyText` in the ordinary colour and offers no retry.
  return (
    <View style={[styles.box, style]}>
      {loading ? (
        <SectionLoading loadingText={loadingText} />
      ) : (
        <Text style={[styles.text, error && styles.error]}>{error || emptyText}</Text>
      )}
      {!loading && error && onRetry ? (
        <PressArea onPress={onRetry} pressedOpacity={0.6} style={styles.retry}>
          <Text style={styles.retryText}>{retryText}</Text>
        </PressArea>
      ) : null}
    </View>
  );
}

/** For a list's content, so that this placeholder can fill the list's height. */
export const listEmptyContentStyle = { flexGrow: 1 } as const;

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingVertical: spacing.xxl,
  },
  text: { color: lightTheme.textTertiary, fontSize: typography.secondary, textAlign: 'center' },
  error: { color: lightTheme.danger },
  retry: {
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderRadius: radii.md,
    backgroundColor: lightTheme.primary,
  },
  retryText: { color: palette.white, fontSize: typography.secondary, fontWeight: '600' },
});
