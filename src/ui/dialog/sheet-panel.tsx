/*
 * Draws a bottom sheet: `SheetFrame` is the bare panel, and `SheetPanel` puts a header into it.
 * `onClose` serves both the cross and `useCloseWithPage`. Neither keeps an open state, so the
 * caller has to take the sheet away in `onClose`.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { Heading } from '@/ui/heading';
import { IconButton } from '@/ui/icon-button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface SheetProps {
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What slides up in a modal at the bottom. */
export function SheetFrame({ onClose, style, children }: SheetProps) {
  // Called in the frame, so that `SheetPanel` has it too and needs no call of its own.
  useCloseWithPage(onClose);
  return <View style={[styles.panel, style]}>{children}</View>;
}

/** A sheet with a title and a cross above its content. */
export function SheetPanel({ title, children, ...frame }: SheetProps & { title: string }) {
  return (
    <SheetFrame {...frame}>
      <View style={styles.header}>
        <Heading style={styles.title} title={title} />
        <IconButton
          color={firstLevelTheme.textSecondary}
          icon={X}
          label="关闭"
          onPress={frame.onClose}
          size={22}
        />
      </View>
      {children}
    </SheetFrame>
  );
}

/**
 * `overflow` cuts the children to the round top corners. The title's `flex: 1` takes the free
 * width and so keeps the cross at the right.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: firstLevelTheme.surface,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: spacing.xxs,
    paddingRight: spacing.xxs,
    paddingLeft: spacing.md,
  },
  title: { ...pageText.section, flex: 1 },
});
