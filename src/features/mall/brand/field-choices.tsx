/*
 * Draws a scrolling card with one titled group of chips for each filter group. What is chosen
 * comes in through the selection, and a press only reports the group's key and the option's code,
 * so the parent decides whether that sets or clears the choice.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { SceneFilterSelection } from '@/features/mall/machines/filter-selection';
import { getOptionCode } from '@/services/api/scene-product';
import { Chip } from '@/ui/chip';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { dropdownCard } from './dropdown-card';
import type { FilterGroup } from './filter-tabs';

interface FieldChoicesProps {
  groups: FilterGroup[];
  /**
   * Codes by group key; a group without an entry has no chosen chip.
   */
  selection: SceneFilterSelection;
  onChoose: (key: string, code: string) => void;
}

/** Parameters of the machines, one option each. */
export const FieldChoices = ({ groups, selection, onChoose }: FieldChoicesProps) => (
  <ScrollView contentContainerStyle={styles.groups} style={[dropdownCard, styles.panel]}>
    {groups.map(({ key, name, options }) => (
      <View key={key} style={styles.group}>
        <Text style={pageText.label}>{name}</Text>
        <View style={styles.chips}>
          {options.map((option) => {
            // Serves as the React key, too, so codes must differ within a group. The label puts
            // the group's name first, as in 药箱容量40升, because the title 40升 alone doesn't tell
            // which parameter it belongs to.
            const code = getOptionCode(option);
            return (
              <Chip
                chosen={Boolean(selection[key]?.includes(code))}
                key={code}
                label={`${name}${option.name}`}
                onPress={() => onChoose(key, code)}
                role="checkbox"
                title={option.name}
              />
            );
          })}
        </View>
      </View>
    ))}
  </ScrollView>
);

/**
 * The height limit is on the scroll view and the padding on its content, so longer groups scroll
 * inside the card.
 */
const styles = StyleSheet.create({
  panel: { maxHeight: 340 },
  groups: { gap: spacing.md, padding: spacing.md },
  group: { gap: spacing.xs },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
});
