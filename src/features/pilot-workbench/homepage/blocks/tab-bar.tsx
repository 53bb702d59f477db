/*
 * Gives the shared `Tabs` the homepage's look. A tab's name is both its key and its label, so
 * names must be unique; the caller keeps the active one.
 */
import { StyleSheet } from 'react-native';
import { Tabs } from '@/ui/tabs/tabs';
import { colors, typography } from '../homepage-theme';

interface TabBarProps<Tab extends string> {
  tabs: readonly Tab[];
  active: Tab;
  /** Also told of a press on the active one. */
  onChange: (tab: Tab) => void;
}

/**
 * Generic, so that `onChange` gets one of the caller's own names rather than just a string.
 */
export function TabBar<Tab extends string>({ tabs, active, onChange }: TabBarProps<Tab>) {
  return (
    <Tabs
      activeKey={active}
      look={LOOK}
      onChange={onChange}
      tabs={tabs.map((tab) => ({ key: tab, label: tab }))}
    />
  );
}

/**
 * Made once, so that every render passes the same object.
 */
const LOOK = {
  styles: StyleSheet.create({
    bar: {
      marginBottom: 16,
      marginHorizontal: 16,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.border,
    },
    tab: { minHeight: 44 },
    label: { color: colors.textSec, fontSize: typography.subtitle, fontWeight: '500' },
    chosenLabel: { color: colors.accent, fontWeight: '700' },
    line: { width: 24, height: 2, borderRadius: 2, backgroundColor: colors.accent },
  }),
};
