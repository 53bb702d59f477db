/*
 * Centres a spinner across the full width of a section, at least 96 high.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadingVariant } from '@/core/loading';
import { LoadingIndicator } from './loading-indicator';

interface SectionLoadingProps {
  variant?: LoadingVariant;
  loadingText?: string;
}

/**
 * Passes no `size`, so the indicator's default of 44 applies, and the label colour stays the one
 * for light backgrounds.
 */
export function SectionLoading({ variant, loadingText }: SectionLoadingProps) {
  return (
    <View style={styles.section}>
      <LoadingIndicator label={loadingText} variant={variant} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    width: '100%',
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 20,
  },
});
