/*
 * Lays out one row from left to right: an optional icon, the title, the children in a box that
 * takes the remaining width, and an optional arrow. The same content goes into a plain `View` or
 * into a `PressArea`, and `onPress` alone decides which.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea, type PressAreaProps } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { RowArrow } from './row-arrow';

interface RowProps
  extends Pick<
    PressAreaProps,
    | 'accessibilityHint'
    | 'accessible'
    | 'aria-checked'
    | 'aria-label'
    | 'disabled'
    | 'onPress'
    | 'role'
    | 'style'
  > {
  icon?: IconProps['icon'];
  title: string;
  /** Says that a press opens something. */
  arrow?: boolean;
  /** Parts it from the next row of its card. */
  line?: boolean;
  /** Stands at the row's end. */
  children?: ReactNode;
}

/** One line of a form or of settings. Without `onPress` it is only read. */
export function Row({ icon, title, arrow, line, children, style, ...area }: RowProps) {
  const content = (
    <>
      {icon && <Icon color={firstLevelTheme.textSecondary} icon={icon} size={ROW_ICON_SIZE} />}
      <Text style={styles.title}>{title}</Text>
      <View style={styles.end}>{children}</View>
      {arrow && <RowArrow />}
    </>
  );
  // The caller's style comes last and so wins over the row's own.
  const rowStyle = [styles.row, line && styles.line, style];
  // The `View` gets the remaining props too, so a label or role is kept on a row that is only
  // read. A disabled row that has `onPress` still becomes a `PressArea`.
  if (!area.onPress) {
    return (
      <View {...area} style={rowStyle}>
        {content}
      </View>
    );
  }
  return (
    <PressArea {...area} pressedOpacity={0.6} style={rowStyle}>
      {content}
    </PressArea>
  );
}

export const ROW_ICON_SIZE = 20;

/**
 * The title does not shrink and the end takes what is left, so a long value gives way to the
 * title.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingVertical: spacing.xxs,
  },
  line: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  title: { ...pageText.label, flexShrink: 0 },
  end: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.xs,
  },
});
