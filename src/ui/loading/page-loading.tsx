/*
 * Centres a large spinner with a label in the space of a page, never lower than 220.
 */
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LOADING_TEXT, type LoadingVariant } from '@/core/loading';
import { LoadingIndicator } from './loading-indicator';

interface PageLoadingProps {
  variant?: LoadingVariant;
  loadingText?: string;
}

export function PageLoading({ variant, loadingText = DEFAULT_LOADING_TEXT }: PageLoadingProps) {
  // Without a variant, the label keeps its colour for light backgrounds and the indicator chooses
  // its dark spinner.
  return (
    <View style={styles.page}>
      <LoadingIndicator
        inverse={variant === 'white'}
        label={loadingText}
        size="page"
        variant={variant}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 220, alignItems: 'center', justifyContent: 'center' },
});
