import { useEffect, useSyncExternalStore } from 'react';
import { Animated } from 'react-native';
import { registerToastHandler, unregisterToastHandler } from '@/core/toast';
import {
  clearToast,
  getTopLayer,
  showToast,
  subscribeToToasts,
  toastOpacity,
} from './toast-display';
import { ToastView } from './toast-view';

export function AppToastHost() {
  const topLayer = useSyncExternalStore(subscribeToToasts, getTopLayer);
  useEffect(() => {
    registerToastHandler(showToast);
    return () => {
      clearToast();
      unregisterToastHandler();
    };
  }, []);
  return (
    <>
      {/* A value that no view holds stops moving, as between the layers of two modals. */}
      <Animated.View style={{ opacity: toastOpacity }} />
      {topLayer === undefined ? <ToastView /> : null}
    </>
  );
}
