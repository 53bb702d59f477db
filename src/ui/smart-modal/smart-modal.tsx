import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalWindow } from '@/ui/dialog/modal-window';
import { BottomPanel, CenterPanel, FullscreenPanel } from './panels';
import { useModalMotion } from './use-modal-motion';

export interface SmartModalHandle {
  open(): void;
  close(): void;
}

interface SmartModalProps {
  ref?: Ref<SmartModalHandle>;
  label?: string;
  mode?: keyof typeof PANELS;
  /** That of a fullscreen modal's ground. */
  tone?: 'light' | 'dark';
  maskClosable?: boolean;
  /** Not drawn for now, such as while another page is in front. It stays open. */
  isAside?: boolean;
  /** Called at every press on the mask; exactly `false` keeps the modal open. */
  onMaskPress?: () => unknown;
  /** Takes the place of closing at the system's back request. */
  onRequestClose?: () => void;
  /** Milliseconds of the opening, and of the closing unless that has its own. */
  duration?: number;
  closeDuration?: number;
  maskOpacity?: number;
  onOpen?: () => void;
  onClose?: () => void;
  children?: ReactNode;
}

const PANELS = { center: CenterPanel, bottom: BottomPanel, fullscreen: FullscreenPanel } as const;

export function SmartModal({
  ref,
  label,
  mode = 'center',
  tone = 'light',
  maskClosable = true,
  isAside = false,
  onMaskPress,
  onRequestClose,
  duration = 260,
  closeDuration = duration,
  maskOpacity = 0.45,
  onOpen,
  onClose,
  children,
}: SmartModalProps) {
  const { shown, progress, isOpeningPress, open, close } = useModalMotion({
    duration,
    closeDuration,
    onOpen,
    onClose,
  });
  const { bottom } = useSafeAreaInsets();
  useImperativeHandle(ref, () => ({ open, close }));
  if (!shown || isAside) return null;

  function pressMask() {
    if (isOpeningPress()) return;
    if (onMaskPress?.() !== false && maskClosable) close();
  }

  const Panel = PANELS[mode];
  return (
    <ModalWindow
      label={label}
      onRequestClose={onRequestClose ?? close}
      tone={mode === 'fullscreen' ? tone : undefined}
    >
      <KeyboardAvoidingView
        behavior="padding"
        // A whole page scrolls its fields above the keyboard by itself.
        enabled={mode !== 'fullscreen'}
        // An open keyboard covers the screen's lower edge, for which a sheet has room already.
        keyboardVerticalOffset={mode === 'bottom' ? -bottom : 0}
        style={styles.area}
      >
        {mode === 'fullscreen' ? null : (
          // Not a Pressable: the browser would give it the keyboard's focus when the modal opens.
          <Animated.View
            onResponderRelease={pressMask}
            onStartShouldSetResponder={() => true}
            style={[
              styles.mask,
              { backgroundColor: `rgba(0,0,0,${maskOpacity})`, opacity: progress },
            ]}
            testID="modal-mask"
          />
        )}
        <Panel progress={progress}>{children}</Panel>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  mask: StyleSheet.absoluteFill,
});
