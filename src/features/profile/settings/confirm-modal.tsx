import {
  type ComponentProps,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { withoutKeyboard } from '@/ui/without-keyboard';

type Answer = ComponentProps<typeof DialogCard>['primary'];

export interface ConfirmModalHandle {
  /** `next` comes once the dialog is removed, since iOS opens no other window before. */
  close(next?: () => void): void;
}

interface ConfirmModalProps {
  ref: Ref<ConfirmModalHandle>;
  title: string;
  /** In outline. */
  left: Answer;
  /** Filled. */
  right: Answer;
  /** It is gone from the screen, and to be removed. */
  onClosed: () => void;
  children: ReactNode;
}

/** A question with two answers. It opens by itself; an answer closes it only with its `close`. */
export function ConfirmModal({ ref, title, left, right, onClosed, children }: ConfirmModalProps) {
  const modal = useRef<SmartModalHandle>(null);
  const nextStep = useRef<() => void>(undefined);
  useEffect(() => {
    modal.current?.open();
    return () => nextStep.current?.();
  }, []);

  const close = () => modal.current?.close();
  useImperativeHandle(ref, () => ({
    close(next) {
      // A press on the closing dialog changes nothing any more.
      nextStep.current ??= next;
      close();
    },
  }));
  useCloseWithPage(close);
  const closeByHand = withoutKeyboard(close);

  return (
    <SmartModal
      label={title}
      maskOpacity={0.4}
      onClose={onClosed}
      onMaskPress={Keyboard.dismiss}
      onRequestClose={closeByHand}
      ref={modal}
    >
      <DialogCard
        onClose={closeByHand}
        outlined
        primary={{ ...right, onPress: withoutKeyboard(right.onPress) }}
        secondary={{ ...left, onPress: withoutKeyboard(left.onPress) }}
        style={styles.card}
        title={title}
      >
        {children}
      </DialogCard>
    </SmartModal>
  );
}

const styles = StyleSheet.create({ card: { width: '82%' } });
