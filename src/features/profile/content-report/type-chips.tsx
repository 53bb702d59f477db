import { StyleSheet, Text, View } from 'react-native';
import { CONTENT_REPORT_TYPE_OPTIONS, type ContentReportType } from '@/services/api/content-report';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

interface TypeChipsProps {
  chosen?: ContentReportType;
  onChoose: (type: ContentReportType) => void;
}

export function TypeChips({ chosen, onChoose }: TypeChipsProps) {
  return (
    <View style={styles.chips}>
      {CONTENT_REPORT_TYPE_OPTIONS.map(({ value, label }) => {
        const selected = value === chosen;
        return (
          <PressArea
            aria-selected={selected}
            hitSlop={spacing.xxs}
            key={value}
            onPress={() => onChoose(value)}
            style={[styles.chip, selected && styles.selected]}
          >
            <Text style={[pageText.label, selected && styles.selectedText]}>{label}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  chip: {
    // With the slop as high as any button.
    minHeight: layout.minTouchTarget - 2 * spacing.xxs,
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.pill,
    borderWidth: 1,
  },
  selected: { borderColor: firstLevelTheme.accent, backgroundColor: firstLevelTheme.accentSoft },
  // Not bolder, which would move the chips after it.
  selectedText: { color: firstLevelTheme.accentPressed },
});
