/*
 * Gives form rows a common beginning and common styles. RowHead returns a fragment, not a box, so
 * icon and label become direct children of the row around them and take their gap and alignment
 * from it.
 */
import { StyleSheet, Text } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';

export interface RowHeadProps {
  icon: IconProps['icon'];
  label: string;
}

/** What every row of the order form begins with. */
export function RowHead({ icon, label }: RowHeadProps) {
  return (
    <>
      <Icon color={firstLevelTheme.textSecondary} icon={icon} size={ROW_ICON_SIZE} />
      <Text style={rowStyles.label}>{label}</Text>
    </>
  );
}

export const ROW_ICON_SIZE = 20;

/**
 * The label never shrinks and the value takes the remaining width, so a long value gives way
 * first.
 */
export const rowStyles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: layout.pagePadding,
  },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 0, color: firstLevelTheme.text, fontSize: typography.secondary },
  value: {
    flex: 1,
    color: firstLevelTheme.text,
    fontSize: typography.caption,
    textAlign: 'right',
  },
});
