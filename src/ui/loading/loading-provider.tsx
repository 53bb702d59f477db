import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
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

function GlobalLoadingOverlay() {
  const { visible, loadingText, variant } = useLoadingState();
  return <FullLoading loadingText={loadingText} variant={variant} visible={visible} />;
}

const styles = StyleSheet.create({ container: { flex: 1 } });
