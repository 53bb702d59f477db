import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { ToastLayer } from './toast';

interface ModalWindowProps {
  /** What screen readers call the window. */
  label?: string;
  fade?: boolean;
  /** The system's back request, Escape in the browser. */
  onRequestClose: () => void;
  children: ReactNode;
}

/**
 * A see-through window over everything that is open. Place it only while it shows: the browser
 * stacks modals in the order in which they mount.
 */
export function ModalWindow({ label, fade, onRequestClose, children }: ModalWindowProps) {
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
