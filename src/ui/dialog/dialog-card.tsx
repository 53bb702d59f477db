/*
 * Lays out a dialog as a title, a scrolling middle and a row of buttons, with an optional cross
 * and backdrop. Whether the dialog shows is up to the caller. Props that the card does not use
 * itself go on to `DialogButtons`.
 */
import X from 'lucide-react-native/icons/x';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { showWrittenField } from '@/platform/keyboard';
import { Heading } from '@/ui/heading';
import { IconButton } from '@/ui/icon-button';
import { pageText } from '@/ui/text-styles';
import { lightTheme, radii, spacing } from '@/ui/theme';
import { DialogButtons } from './dialog-buttons';

interface DialogCardProps extends ComponentProps<typeof DialogButtons> {
  title: string;
  /** Puts a cross in the corner. */
  onClose?: () => void;
  closeLabel?: string;
  closeDisabled?: boolean;
  /** Drawn behind the words. */
  backdrop?: ReactNode;
  /**
   * For the card. It is taken out before the rest goes on, so the `style` of `DialogButtons` is
   * not set from here.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A dialog's white card with its answers. What stands between scrolls when it is larger than the
 * screen, as it may be with large text, so that the answers stay in reach.
 */
export function DialogCard({
  title,
  onClose,
  closeLabel = '关闭',
  closeDisabled,
  backdrop,
  style,
  children,
  ...buttons
}: DialogCardProps) {
  // Each layout of the scroller hands both refs to `showWrittenField`, so `content` has to wrap
  // all the children.
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // Order decides what lies on top: the backdrop comes first to stay behind, the cross last to
  // stay above.
  return (
    <View style={[styles.card, style]}>
      {backdrop}
      <Heading style={styles.title} title={title} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        onLayout={() => showWrittenField(scroller, content)}
        ref={scroller}
        style={styles.content}
      >
        <View ref={content}>{children}</View>
      </ScrollView>
      <DialogButtons {...buttons} />
      {onClose && (
        <IconButton
          color={lightTheme.textTertiary}
          disabled={closeDisabled}
          hitSlop={8}
          icon={X}
          label={closeLabel}
          onPress={onClose}
          size={20}
          style={styles.close}
        />
      )}
    </View>
  );
}

/**
 * In a space 400 wide the card takes 336; in one of 500 it stops at 360. Both `card` and `content`
 * need `flexShrink`, or long content would push the buttons out.
 */
const styles = StyleSheet.create({
  card: {
    width: '84%',
    maxWidth: 360,
    flexShrink: 1,
    alignSelf: 'center',
    marginVertical: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: lightTheme.surface,
  },
  title: {
    ...pageText.section,
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    textAlign: 'center',
  },
  close: { position: 'absolute', top: spacing.xxs, right: spacing.xxs },
  content: { flexGrow: 0, flexShrink: 1, paddingTop: spacing.sm },
});
