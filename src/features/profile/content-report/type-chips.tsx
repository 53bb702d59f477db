/*
 * Lets one report type be chosen from the options the API module lists. It keeps no state: a press
 * hands the option's value up, and the chosen chip follows from the prop.
 */
import { StyleSheet, View } from 'react-native';
import { CONTENT_REPORT_TYPE_OPTIONS, type ContentReportType } from '@/services/api/content-report';
import { Chip } from '@/ui/chip';
import { spacing } from '@/ui/theme';

interface TypeChipsProps {
  /**
   * While undefined, no chip is marked, as in a new report.
   */
  chosen?: ContentReportType;
  onChoose: (type: ContentReportType) => void;
}

export function TypeChips({ chosen, onChoose }: TypeChipsProps) {
  return (
    <View aria-label="举报类型" role="radiogroup" style={styles.chips}>
      {CONTENT_REPORT_TYPE_OPTIONS.map(({ value, label }) => (
        <Chip chosen={value === chosen} key={value} onPress={() => onChoose(value)} title={label} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
});
