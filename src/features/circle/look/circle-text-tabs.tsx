/*
 * Gives the shared `Tabs` the circle's plain text look, in a light or a dark version chosen by
 * `onDark`. The other props pass through as they are, and `Key` is inferred, so `onChange` is
 * typed with the caller's own keys.
 */
import { StyleSheet } from 'react-native';
import { underlined } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { c, circleTypography } from './circle-tokens';

interface CircleTextTabsProps<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  activeKey: Key;
  onChange: (key: Key) => void;
  onDark?: boolean;
}

export function CircleTextTabs<Key extends string>({
  onDark = false,
  ...tabs
}: CircleTextTabsProps<Key>) {
  return <Tabs {...tabs} look={LOOK} styles={onDark ? dark : light} />;
}

/**
 * The spread comes first, so that this opacity wins over one in `underlined`.
 */
const LOOK = { ...underlined, pressedOpacity: 0.68 };

const light = StyleSheet.create({
  bar: { borderBottomWidth: 0 },
  label: { ...circleTypography.tabInactive, color: c.textSec },
  chosenLabel: { color: c.text, fontWeight: '600' },
  line: { bottom: 4, width: 18 },
});

/**
 * Keeps the bar and the line of `light` and changes only colours. Each label has to spread its
 * light counterpart, since a repeated key replaces the whole style instead of merging with it.
 */
const dark = StyleSheet.create({
  ...light,
  label: { ...light.label, color: c.textInverseMuted },
  chosenLabel: { ...light.chosenLabel, color: c.textInverse },
});
