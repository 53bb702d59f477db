import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** False while the app is in the background, or its browser tab behind another. */
export function useAppVisible(): boolean {
  return useSyncExternalStore(watch, () => AppState.currentState !== 'background');
}

function watch(onChange: () => void): () => void {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}
