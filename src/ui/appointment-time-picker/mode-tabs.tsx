/*
 * Shows the two ways of choosing as tabs and hands on the key of the pressed one, keeping no state
 * itself.
 */
import { StyleSheet } from 'react-native';
import { o } from '@/ui/order-tokens';
import { Tabs } from '@/ui/tabs/tabs';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import type { DayChoice } from './day-choice';

interface ModeTabsProps {
  mode: DayChoice['mode'];
  /** Also called for the current tab. */
  onChange: (mode: DayChoice['mode']) => void;
}

/**
 * The keys are the very values of a choice's mode, and `as const` keeps them literal instead of
 * plain strings.
 */
const TABS = [
  { key: 'point', label: '指定时间点' },
  { key: 'range', label: '指定时间段' },
] as const;

export function ModeTabs({ mode, onChange }: ModeTabsProps) {
  return <Tabs activeKey={mode} onChange={onChange} styles={styles} tabs={TABS} />;
}

const styles = StyleSheet.create({
  tab: { minHeight: 44 },
  label: { ...pageText.body, color: o.textTertiary },
  line: { width: spacing.lg, height: 3, backgroundColor: o.control },
});
