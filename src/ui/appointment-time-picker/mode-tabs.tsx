import { StyleSheet, Text, View } from 'react-native';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import type { DayChoice } from './day-choice';

interface ModeTabsProps {
  mode: DayChoice['mode'];
  /** Also called for the current tab. */
  onChange: (mode: DayChoice['mode']) => void;
}

const TABS = [
  { mode: 'point', label: '指定时间点' },
  { mode: 'range', label: '指定时间段' },
] as const;

export function ModeTabs({ mode: current, onChange }: ModeTabsProps) {
  return (
    <View role="tablist" style={styles.tabs}>
      {TABS.map(({ mode, label }) => {
        const selected = mode === current;
        return (
          <PressArea
            aria-selected={selected}
            key={mode}
            onPress={() => onChange(mode)}
            role="tab"
            style={styles.tab}
          >
            <Text style={[styles.label, selected && styles.selected]}>{label}</Text>
            {selected && <View style={styles.bar} />}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: o.border,
  },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { ...pageText.body, color: o.textTertiary },
  selected: { color: o.text, fontWeight: '700' },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: spacing.lg,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: o.control,
  },
});
