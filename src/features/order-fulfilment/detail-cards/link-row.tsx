/*
 * Lays out a pressable card of one line: an optional icon, a title, a state pushed to the right
 * and an arrow. The contract rows of this folder are built on it and supply only texts, colour and
 * the press handler.
 */
import { StyleSheet, Text } from 'react-native';
import { RowArrow } from '@/ui/form/row-arrow';
import { joinSpoken } from '@/ui/formats';
import { Heading } from '@/ui/heading';
import { Icon, type IconProps } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';

interface LinkRowProps {
  title: string;
  /** How the thing behind the row stands. */
  state: string;
  /**
   * Without it, the state keeps the colour of the secondary text style.
   */
  stateColor?: string;
  icon?: IconProps['icon'];
  /** What screen readers say before the texts. */
  label?: string;
  onPress: () => void;
}

/** A card of one line that opens something. */
export function LinkRow({ title, state, stateColor, icon, label, onPress }: LinkRowProps) {
  // A label replaces the visible texts for screen readers, so title and state are then given as
  // the hint. Without a label the texts speak for themselves, and a hint would repeat them.
  return (
    <PressArea
      accessibilityHint={label && joinSpoken(title, state)}
      aria-label={label}
      onPress={onPress}
      style={styles.row}
    >
      {icon && <Icon color={o.text} icon={icon} size={20} />}
      <Heading title={title} />
      <Text numberOfLines={1} style={[styles.state, stateColor && { color: stateColor }]}>
        {state}
      </Text>
      <RowArrow />
    </PressArea>
  );
}

/**
 * The state takes all the width that is left and aligns right, which keeps it next to the arrow.
 * It is cut after one line.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: layout.cardPadding,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: o.border,
    borderRadius: o.cardRadius,
    backgroundColor: o.cardBg,
  },
  state: { ...pageText.secondary, flex: 1, textAlign: 'right' },
});
