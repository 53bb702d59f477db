import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import { NEWS_CATEGORIES, type NewsCategory } from './news-categories';

interface NewsCategoryBarProps {
  selected: NewsCategory;
  onSelect: (category: NewsCategory) => void;
}

export function NewsCategoryBar({ selected, onSelect }: NewsCategoryBarProps) {
  return (
    <View role="tablist" style={styles.bar}>
      {NEWS_CATEGORIES.map(({ key, label }) => (
        <PressArea
          aria-selected={key === selected}
          key={key}
          onPress={() => onSelect(key)}
          role="tab"
          style={styles.entry}
        >
          <Text style={[styles.label, key === selected && styles.selectedLabel]}>{label}</Text>
          {/* There under every entry, or a label would move when its category is selected. */}
          <View style={[styles.line, key === selected && styles.selectedLine]} />
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomColor: firstLevelTheme.border,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  entry: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
  },
  label: { color: firstLevelTheme.textTertiary, fontSize: typography.secondary, lineHeight: 20 },
  selectedLabel: { color: firstLevelTheme.text, fontWeight: '700' },
  line: { width: 16, height: 2 },
  selectedLine: { backgroundColor: firstLevelTheme.accent },
});
