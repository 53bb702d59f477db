import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { takeBackPress } from '@/platform/back-press';
import { ToastLayer } from './toast';

interface ModalWindowProps {
  /** What screen readers call the window. */
  label?: string;
  fade?: boolean;
  /** The system's back request; in the browser its back button, and Escape. */
  onRequestClose: () => void;
  children: ReactNode;
}

/**
 * A see-through window over everything that is open. Place it only while it shows: the browser
 * stacks modals in the order in which they mount.
 */
export function ModalWindow({ label, fade, onRequestClose, children }: ModalWindowProps) {
  const requestClose = useEffectEvent(onRequestClose);
  // For the browser: phones give the press to the window themselves.
  useEffect(() => takeBackPress(() => requestClose()), []);

  return (
    <Modal
      animationType={fade ? 'fade' : 'none'}
      aria-label={label}
      navigationBarTranslucent
      onRequestClose={onRequestClose}
      statusBarTranslucent
      transparent
    >
      {/* Takes the keyboard's focus at the opening, which would else go to the first link or field. */}
      <View style={styles.content} tabIndex={-1}>
        {children}
      </View>
      <ToastLayer />
    </Modal>
  );
}

const styles = StyleSheet.create({
  // The browser's own style of outline has a width even at 0.
  content: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
});
