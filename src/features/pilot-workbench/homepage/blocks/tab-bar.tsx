import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { colors, typography } from '../homepage-theme';

interface TabBarProps<Tab extends string> {
  tabs: readonly Tab[];
  active: Tab;
  /** Also told of a press on the active one. */
  onChange: (tab: Tab) => void;
}

export function TabBar<Tab extends string>({ tabs, active, onChange }: TabBarProps<Tab>) {
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map((tab) => {
        const selected = tab === active;
        return (
          <PressArea
            aria-selected={selected}
            key={tab}
            onPress={() => onChange(tab)}
            role="tab"
            style={styles.tab}
          >
            <Text style={[styles.label, selected && styles.selectedLabel]}>{tab}</Text>
            {selected && <View style={styles.mark} />}
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: 16,
    marginHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  label: { color: colors.textSec, fontSize: typography.subtitle, fontWeight: '500' },
  selectedLabel: { color: colors.accent, fontWeight: '700' },
  mark: {
    position: 'absolute',
    bottom: 0,
    width: 24,
    height: 2,
    borderRadius: 2,
    backgroundColor: colors.accent,
  },
});
