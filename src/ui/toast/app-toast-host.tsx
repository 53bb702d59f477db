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
      {/* Keeps the fade going while the toast moves between modals: it stops when no view uses it. */}
      <Animated.View style={{ opacity: toastOpacity }} />
      {topLayer === undefined ? <ToastView /> : null}
    </>
  );
}
