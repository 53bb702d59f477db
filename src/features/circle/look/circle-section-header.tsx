/*
 * Lays out the head of a section: the title, an action with a chevron at the far end of the same
 * row, and optional content underneath. The label alone decides whether there is an action, and it
 * is also the visible text beside the chevron, which screen readers skip.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/heading';
import { PressArea } from '@/ui/press-area';
import { ChevronRightIcon } from './circle-icons';
import { c, circleLayout, circleTypography } from './circle-tokens';

interface CircleSectionHeaderProps {
  title: string;
  /** Without one there is no action. */
  actionLabel?: string;
  /**
   * Has no effect without `actionLabel`; an empty label counts as none.
   */
  onActionPress?: () => void;
  /** Below the title. */
  trailing?: ReactNode;
}

export function CircleSectionHeader({
  title,
  actionLabel,
  onActionPress,
  trailing,
}: CircleSectionHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Heading style={styles.title} title={title} />
        {actionLabel ? (
          <PressArea hitSlop={8} onPress={onActionPress} style={styles.action}>
            <Text style={styles.link}>{actionLabel}</Text>
            <ChevronRightIcon color={c.link} size={12} />
          </PressArea>
        ) : null}
      </View>
      {trailing}
    </View>
  );
}

/**
 * `space-between` pushes the action to the right edge; with the title alone in the row, the title
 * stays at the left.
 */
const styles = StyleSheet.create({
  header: { marginBottom: circleLayout.sectionHeaderMb },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...circleTypography.sectionTitle, color: c.text },
  action: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  link: { ...circleTypography.link, color: c.link },
});
