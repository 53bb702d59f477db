/*
 * Draws the current toast, or nothing while there is none, in the look its variant asks for. The
 * host and the modal layers decide where it is mounted; the opacity is shared, so a fade carries
 * on in the next place.
 */
import { useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ToastVariant } from '@/core/toast';
import { spacing } from '@/ui/theme';
import { AccentToast } from './accent-toast';
import { DefaultToast } from './default-toast';
import { getCurrentToast, subscribeToToasts, toastOpacity } from './toast-display';

export function ToastView() {
  const toast = useSyncExternalStore(subscribeToToasts, getCurrentToast);
  if (!toast) return null;
  // Whatever is not the accent variant gets the default look.
  const Look = toast.variant === ToastVariant.Accent ? AccentToast : DefaultToast;
  return (
    <View style={[styles.layer, toast.isAboveMiddle && styles.aboveMiddle]}>
      <Animated.View role="alert" style={[styles.toast, { opacity: toastOpacity }]}>
        <Look message={toast.message} title={toast.title} />
      </Animated.View>
    </View>
  );
}

/**
 * Above the middle, the layer ends at half height: on a screen of 800 the toast's lower edge
 * stands at 400 - 80 = 320.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    elevation: 9999,
    pointerEvents: 'none',
  },
  // Half of the loading overlay's card, and a gap.
  aboveMiddle: { bottom: '50%', justifyContent: 'flex-end', paddingBottom: 80 },
  toast: { maxWidth: '100%' },
});
