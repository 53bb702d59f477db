/*
 * Offers the loading actions to the tree below and draws the one overlay that follows the loading
 * store.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSplashOver, waitForSplashEnd } from '@/core/splash';
import { FullLoading } from './full-loading';
import { LoadingContext, loadingActions, useLoadingState } from './loading-context';

export function LoadingProvider({ children }: { children: ReactNode }) {
  return (
    <LoadingContext value={loadingActions}>
      <View style={styles.container}>{children}</View>
      <GlobalLoadingOverlay />
    </LoadingContext>
  );
}

/**
 * Reads the store here and not in the provider, so a change of loading state redraws just the
 * overlay.
 */
function GlobalLoadingOverlay() {
  const { visible, loadingText, variant } = useLoadingState();
  // It would lie above the splash, and keep it from being skipped.
  const [uncovered, setUncovered] = useState(isSplashOver);
  // Once `uncovered` is true the effect runs again and does nothing more.
  useEffect(() => {
    if (!uncovered) waitForSplashEnd().then(() => setUncovered(true));
  }, [uncovered]);
  return <FullLoading loadingText={loadingText} variant={variant} visible={visible && uncovered} />;
}

const styles = StyleSheet.create({ container: { flex: 1 } });
