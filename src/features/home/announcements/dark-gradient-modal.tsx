/*
 * Turns the `visible` prop into the `open` and `close` calls of a modal, and draws its content on
 * a dark card. Requests to close go to `onClose`, and the owner answers by setting `visible` to
 * false, which runs the effect's cleanup.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { darkTheme, radii, spacing } from '@/ui/theme';

interface DarkGradientModalProps {
  visible: boolean;
  /** What screen readers call the window. */
  label: string;
  /**
   * Also called through `useCloseWithPage`, so it should bear being called when the window is
   * already closing.
   */
  onClose: () => void;
  /** What stands on the card. */
  children: ReactNode;
}

/** A dark card in the middle of the screen. */
export function DarkGradientModal({ visible, label, onClose, children }: DarkGradientModalProps) {
  const modal = useRef<SmartModalHandle>(null);

  useEffect(() => {
    if (!visible) return;
    modal.current?.open();
    // Runs when `visible` turns false and at unmounting. The ref may be empty by then, hence the
    // `?.`.
    return () => modal.current?.close();
  }, [visible]);

  return (
    <SmartModal
      label={label}
      maskClosable={false}
      maskOpacity={0.72}
      onMaskPress={onClose}
      onRequestClose={onClose}
      ref={modal}
    >
      <Card onClose={onClose}>{children}</Card>
    </SmartModal>
  );
}

/**
 * A component of its own, so that its hooks live and end with the modal's content.
 */
function Card({ onClose, children }: Pick<DarkGradientModalProps, 'onClose' | 'children'>) {
  const { top, bottom } = useSafeAreaInsets();
  useCloseWithPage(onClose);
  const margins = { marginTop: top + spacing.md, marginBottom: bottom + spacing.md };
  return <View style={[styles.card, margins]}>{children}</View>;
}

/**
 * With `flexShrink`, the card gives way on a low screen, and a scroller inside it can shrink in
 * turn.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: spacing.md,
    marginHorizontal: spacing.lg,
    padding: spacing.lg,
    borderColor: darkTheme.border,
    borderRadius: radii.lg,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: darkTheme.surface,
  },
});
