import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { PressArea } from '@/ui/press-area';
import { spacing } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { ModalWindow } from './modal-window';

interface DialogWindowProps {
  /** What it is about, for screen readers. */
  label: string;
  /** Of the veil over the page. */
  opacity?: number;
  /** Least space between the card and the screen's edges. */
  margin?: number;
  /** Something is under way that the person is to see the end of: only another page closes it. */
  locked?: boolean;
  onClose: () => void;
  /** A card that can shrink to the room there is. */
  children: ReactNode;
}

/** A dialog that its caller places while it shows: a card over a veil, clear of the keyboard. */
export function DialogWindow({
  label,
  opacity = 0.45,
  margin = 20,
  locked,
  onClose,
  children,
}: DialogWindowProps) {
  const { top, bottom } = useSafeAreaInsets();
  const typing = useKeyboardShown();
  const close = withoutKeyboard(() => {
    if (!locked) onClose();
  });
  useCloseWithPage(onClose);

  return (
    <ModalWindow fade label={label} onRequestClose={close}>
      <KeyboardAvoidingView behavior="padding" style={styles.area}>
        <PressArea
          aria-label={`关闭${label}弹窗`}
          disabled={locked}
          onPress={close}
          pressedOpacity={1}
          style={[styles.veil, { backgroundColor: `rgba(0,0,0,${opacity})` }]}
        />
        <View
          style={[
            styles.room,
            { paddingHorizontal: margin, paddingTop: top + margin },
            typing ? styles.aboveKeyboard : { paddingBottom: bottom + margin },
          ]}
        >
          {children}
        </View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

function useKeyboardShown(): boolean {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    const watches = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const watch of watches) watch.remove();
    };
  }, []);
  return shown;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  veil: StyleSheet.absoluteFill,
  // Touches beside the card reach the veil.
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  aboveKeyboard: { justifyContent: 'flex-end', paddingBottom: spacing.md },
});
