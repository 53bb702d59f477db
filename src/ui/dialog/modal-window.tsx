import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Modal, StatusBar, StyleSheet } from 'react-native';
import { takeBackPress } from '@/platform/back-press';
import { useBarAhead } from '@/platform/bar-ahead';
import { hasNativeDriver } from '@/platform/native-driver';
import { ToastLayer } from '@/ui/toast';

interface ModalWindowProps {
  /** What screen readers call the window. */
  label?: string;
  /** That of the ground, where one fills the window. The system's letters go by it. */
  tone?: 'light' | 'dark';
  fade?: boolean;
  /** Fades out, for `FADE_MS`, and has no claim to the back request any more. */
  isLeaving?: boolean;
  /** The system's back request; in the browser its back button, and Escape. */
  onRequestClose: () => void;
  children: ReactNode;
}

/**
 * A see-through window over everything that is open. Place it only while it shows: the browser
 * stacks modals in the order in which they mount.
 */
export function ModalWindow({
  label,
  tone,
  fade,
  isLeaving = false,
  onRequestClose,
  children,
}: ModalWindowProps) {
  const requestClose = useEffectEvent(onRequestClose);
  // For the browser: phones give the press to the window themselves.
  useEffect(() => (isLeaving ? undefined : takeBackPress(() => requestClose())), [isLeaving]);

  // Not the modal's own fade: the browser takes whichever modal ended its fade last for the topmost.
  const [opacity] = useState(() => new Animated.Value(fade ? 0 : 1));
  useEffect(() => {
    if (!fade) return;
    const steps = {
      toValue: isLeaving ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    };
    Animated.timing(opacity, steps).start();
  }, [fade, isLeaving, opacity]);

  const isBarAhead = useBarAhead(tone !== undefined);
  return (
    <>
      {tone && <StatusBar barStyle={tone === 'dark' ? 'light-content' : 'dark-content'} />}
      <Modal
        aria-label={label}
        navigationBarTranslucent
        onRequestClose={onRequestClose}
        statusBarTranslucent
        transparent
        visible={isBarAhead}
      >
        {/* Takes the keyboard's focus at the opening, which would else go to the first link or field. */}
        <Animated.View style={[styles.content, { opacity }]} tabIndex={-1}>
          {children}
        </Animated.View>
        <ToastLayer />
      </Modal>
    </>
  );
}

export const FADE_MS = 300;

const styles = StyleSheet.create({
  // The browser's own style of outline has a width even at 0.
  content: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
