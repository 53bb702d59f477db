import { Animated } from 'react-native';
import { loading } from '@/core/loading';
import type { ToastMessage } from '@/core/toast';
import { Listeners } from '@/platform/listeners';
import { hasNativeDriver } from '@/platform/native-driver';

const FADE_MS = 200;

export const toastOpacity = new Animated.Value(0);

interface ShownToast extends ToastMessage {
  /** Where the loading overlay stands. A toast that has met it stays above, even once it is gone. */
  isAboveMiddle: boolean;
}

let current: ShownToast | undefined;
let layers: readonly string[] = [];
let hideTimer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Listeners();

export const subscribeToToasts = listeners.subscribe;

export const getCurrentToast = () => current;

/** Id of the layer of the topmost open modal; none while no modal is open. */
export const getTopLayer = () => layers.at(-1);

export function addToastLayer(id: string): () => void {
  layers = [...layers, id];
  listeners.tell();
  return () => {
    layers = layers.filter((layer) => layer !== id);
    listeners.tell();
  };
}

export function showToast(message: ToastMessage) {
  clearTimeout(hideTimer);
  toastOpacity.setValue(0);
  current = { ...message, isAboveMiddle: loading.getSnapshot().visible };
  listeners.tell();
  fadeTo(1);
  hideTimer = setTimeout(() => fadeTo(0, dropToast), message.duration);
}

export function clearToast() {
  clearTimeout(hideTimer);
  toastOpacity.stopAnimation();
  dropToast();
}

/** Ends the fade before it; a fade that is itself cut short never comes to `onEnd`. */
function fadeTo(opacity: number, onEnd?: () => void) {
  Animated.timing(toastOpacity, {
    toValue: opacity,
    duration: FADE_MS,
    useNativeDriver: hasNativeDriver,
  }).start(({ finished }) => {
    if (finished) onEnd?.();
  });
}

function dropToast() {
  current = undefined;
  listeners.tell();
}

loading.subscribe(() => {
  if (!current || current.isAboveMiddle || !loading.getSnapshot().visible) return;
  current = { ...current, isAboveMiddle: true };
  listeners.tell();
});
