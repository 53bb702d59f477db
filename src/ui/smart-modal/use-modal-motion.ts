import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNewest } from '@/hooks/use-newest';
import { hasNativeDriver } from '@/platform/native-driver';

interface ModalMotionOptions {
  duration: number;
  closeDuration: number;
  onOpen?: () => void;
  onClose?: () => void;
}

/** The second press of a double press that opened the modal comes within this time. */
const OPENING_PRESS_MS = 300;

/**
 * Opening, closing or removing the modal ends a running movement at once. Its `onOpen` or `onClose`
 * still runs, so that nobody waits for it in vain.
 */
export function useModalMotion({ duration, closeDuration, onOpen, onClose }: ModalMotionOptions) {
  const [shown, setShown] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const closing = useRef(false);
  const openedAt = useRef(0);
  const endSteps = useNewest({ onOpen, onClose });
  useEffect(() => () => progress.stopAnimation(), [progress]);

  function moveTo(toValue: number, duration: number, onEnd: () => void) {
    Animated.timing(progress, { toValue, duration, useNativeDriver: hasNativeDriver }).start(onEnd);
  }

  function open() {
    // Before the window is shown: this ends a closing that still runs, and its end hides the window.
    progress.setValue(0);
    openedAt.current = Date.now();
    setShown(true);
    moveTo(1, duration, () => endSteps.current.onOpen?.());
  }

  function close() {
    if (closing.current) return;
    closing.current = true;
    moveTo(0, closeDuration, () => {
      closing.current = false;
      setShown(false);
      endSteps.current.onClose?.();
    });
  }

  const isOpeningPress = () => Date.now() - openedAt.current < OPENING_PRESS_MS;

  return { shown, progress, isOpeningPress, open, close };
}
