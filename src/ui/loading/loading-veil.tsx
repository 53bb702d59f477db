/*
 * Dims its parent and centres a dark card with the large spinner and its label. It has no switch
 * of its own: whoever renders it decides when it goes.
 */
import { StyleSheet, View } from 'react-native';
import { DEFAULT_LOADING_TEXT, type LoadingVariant } from '@/core/loading';
import { darkTheme, radii, spacing } from '@/ui/theme';
import { LoadingIndicator } from './loading-indicator';

interface LoadingVeilProps {
  variant?: LoadingVariant;
  loadingText?: string;
}

/** Lies over its parent and keeps every touch from it. */
export function LoadingVeil({
  variant = 'white',
  loadingText = DEFAULT_LOADING_TEXT,
}: LoadingVeilProps) {
  // `inverse` is fixed because the card is dark in either case; `variant` picks only the spinner.
  return (
    <View style={styles.veil}>
      <View style={styles.card}>
        <LoadingIndicator inverse label={loadingText} size="full" variant={variant} />
      </View>
    </View>
  );
}

/**
 * The veil is positioned absolutely, so it takes its size from the parent and leaves the layout of
 * its siblings alone.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.42)',
  },
  card: {
    minWidth: 148,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderColor: darkTheme.border,
    borderRadius: radii.lg,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: darkTheme.surface,
  },
});
