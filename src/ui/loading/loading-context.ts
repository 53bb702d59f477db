import { createContext, useContext, useSyncExternalStore } from 'react';
import { loading } from '@/core/loading';

/** Made once, so that its readers aren't drawn again when loading starts or stops. */
export const loadingActions = {
  start: loading.start,
  run: loading.run,
  dismissAll: loading.dismissAll,
};

export const LoadingContext = createContext<typeof loadingActions | null>(null);

export function useLoading() {
  const actions = useContext(LoadingContext);
  if (!actions) throw new Error('useLoading must be used within a LoadingProvider');
  return actions;
}

export function useLoadingState() {
  return useSyncExternalStore(loading.subscribe, loading.getSnapshot);
}
