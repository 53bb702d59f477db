/*
 * Lays out a right-aligned row of icons with optional counts. An icon with a handler becomes a
 * button; without one it is a plain labelled image of the same size, so both kinds line up in the
 * row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, palette, spacing } from '@/ui/theme';

/** Below the composer, at the right. */
export function CountActions({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

interface CountActionProps extends Pick<IconProps, 'icon' | 'filled'> {
  label: string;
  count?: number | string;
  color?: string;
  /** Without it the icon only tells. */
  onPress?: () => void;
}

export function CountAction({
  icon,
  filled,
  label,
  count,
  color = palette.black,
  onPress,
}: CountActionProps) {
  // Compared with undefined rather than tested for truth, so that a count of 0 is still shown.
  const content = (
    <>
      <Icon color={color} filled={filled} icon={icon} size={22} />
      {count !== undefined && <Text style={pageText.caption}>{count}</Text>}
    </>
  );
  // The label goes on the outer element in both cases, since the icon alone has no words. The img
  // role keeps a screen reader from offering an action where there is none.
  return onPress ? (
    <PressArea aria-label={label} onPress={onPress} style={styles.action}>
      {content}
    </PressArea>
  ) : (
    <View aria-label={label} role="img" style={styles.action}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  // The last icon ends where the page's content does.
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -spacing.sm },
  action: {
    height: layout.minTouchTarget,
    paddingHorizontal: spacing.sm,
    flexDirection: 'row',
    gap: spacing.xxs,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
