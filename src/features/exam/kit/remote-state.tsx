/*
 * Shows one of three things for a request: a spinner, an error with a button to try again, or
 * nothing, so that a page can place it beside its content without a condition.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';
import { CaacButton } from './caac-button';
import { s } from './caac-styles';

interface RemoteStateProps {
  loading: boolean;
  error?: string;
  /**
   * Its result is ignored, so a function that gives a promise fits too.
   */
  retry: () => unknown;
  loadingText?: string;
}

/** Stands in the place of what loads, or says why it isn't there. */
export function RemoteState({
  loading,
  error,
  retry,
  loadingText = '正在加载题库…',
}: RemoteStateProps) {
  // Waiting wins over an error, so an old message disappears during another try.
  if (loading) {
    return (
      <View aria-label={loadingText} aria-live="polite" role="progressbar" style={s.empty}>
        <ActivityIndicator color={firstLevelTheme.accent} />
        <Text style={s.muted}>{loadingText}</Text>
      </View>
    );
  }
  if (!error) return null;
  return (
    <View style={s.empty}>
      <Text style={[s.body, styles.error]}>{error}</Text>
      <View style={styles.retry}>
        <CaacButton label="重新加载" onPress={retry} secondary />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ error: { textAlign: 'center' }, retry: { minWidth: 128 } });
