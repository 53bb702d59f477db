import { useEffect, useInsertionEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';

interface ModalMotionOptions {
  duration: number;
  onOpen?: () => void;
  onClose?: () => void;
}

/**
 * Starting one of the two movements cuts the other one short, which still runs its own end step; so
 * does the modal's removal, and nobody waits for an end that never comes.
 */
export function useModalMotion({ duration, onOpen, onClose }: ModalMotionOptions) {
  const [shown, setShown] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const closing = useRef(false);
  const endSteps = useRef({ onOpen, onClose });
  useInsertionEffect(() => {
    endSteps.current = { onOpen, onClose };
  });
  useEffect(() => () => progress.stopAnimation(), [progress]);

  function moveTo(toValue: number, onEnd: () => void) {
    Animated.timing(progress, { toValue, duration, useNativeDriver: hasNativeDriver }).start(onEnd);
  }

  function open() {
    // Before the window is shown: this ends a closing that still runs, and its end hides the window.
    progress.setValue(0);
    setShown(true);
    moveTo(1, () => endSteps.current.onOpen?.());
  }

  function close() {
    if (closing.current) return;
    closing.current = true;
    moveTo(0, () => {
      closing.current = false;
      setShown(false);
      endSteps.current.onClose?.();
    });
  }

  return { shown, progress, open, close };
}
