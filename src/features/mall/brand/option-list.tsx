/*
 * Lists one filter's options as rows of a radio group and marks the chosen one with colour, weight
 * and a tick. The choice itself is kept by the parent, which hears of each press, including one on
 * the row already chosen.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, Text, View } from 'react-native';
import type { SceneFilter } from '@/features/mall/machines/filters';
import { type FilterOption, getOptionCode } from '@/services/api/scene-product';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface OptionListProps {
  filter: SceneFilter;
  /** The code of the chosen option. */
  chosen?: string;
  /**
   * Hands over the whole option, not its code; the receiver derives the code itself.
   */
  onChoose: (key: string, option: FilterOption) => void;
}

export const OptionList = ({ filter, chosen, onChoose }: OptionListProps) => (
  <View aria-label={filter.name} role="radiogroup">
    {filter.options.map((option) => {
      const code = getOptionCode(option);
      // With nothing chosen the comparison is with undefined, so no row is marked.
      const isChosen = code === chosen;
      return (
        <PressArea
          aria-checked={isChosen}
          key={code}
          onPress={() => onChoose(filter.key, option)}
          pressedColor={firstLevelTheme.surfaceMuted}
          role="radio"
          style={styles.row}
        >
          <Text style={[styles.name, isChosen && styles.chosen]}>{option.name}</Text>
          {isChosen && <Icon color={firstLevelTheme.accent} icon={Check} size={14} />}
        </PressArea>
      );
    })}
  </View>
);

/**
 * The name takes the free width, which keeps the tick at the right end of the row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: layout.minTouchTarget - 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
  },
  name: { ...pageText.label, flex: 1 },
  chosen: { color: firstLevelTheme.accent, fontWeight: '600' },
});
