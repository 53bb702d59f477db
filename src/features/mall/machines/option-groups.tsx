/*
 * Draws one block per filter, with the filter's name above a wrapping row of chips. It keeps no
 * state: a press hands the filter's key and the whole option to `onChoose`, and the chips change
 * only when a new `selection` comes in. Filters without options are left out, so no name stands
 * alone.
 */
import { StyleSheet, View } from 'react-native';
import { type FilterOption, getOptionCode } from '@/services/api/scene-product';
import { Chip } from '@/ui/chip';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { SCENE_KEY, type SceneFilter, type SceneFilterSelection } from './filters';

interface OptionGroupsProps {
  filters: SceneFilter[];
  /**
   * Lists option codes under each filter's key. A key that is missing counts as nothing chosen.
   */
  selection: SceneFilterSelection;
  onChoose: (key: string, option: FilterOption) => void;
}

/** The options of each filter below its name. */
export const OptionGroups = ({ filters, selection, onChoose }: OptionGroupsProps) => (
  <View style={styles.groups}>
    {filters
      .filter(({ options }) => options.length > 0)
      .map(({ key, name, options }) => (
        <View key={key} style={styles.group}>
          <Heading style={pageText.label} title={name} />
          <View
            aria-label={name}
            role={key === SCENE_KEY ? 'group' : 'radiogroup'}
            style={styles.options}
          >
            {options.map((option) => {
              // The code ties an option to `selection` and is the React key too, so it has to be
              // unique within its filter.
              const code = getOptionCode(option);
              return (
                <Chip
                  chosen={selection[key]?.includes(code) === true}
                  key={code}
                  // Phones don't tell the name of the group.
                  label={`${name}${option.name}`}
                  onPress={() => onChoose(key, option)}
                  role={key === SCENE_KEY ? 'checkbox' : 'radio'}
                  style={styles.option}
                  title={option.name}
                />
              );
            })}
          </View>
        </View>
      ))}
  </View>
);

/**
 * Both the groups and the chips are spaced by `gap`, so a wrapped row needs no margins of its own.
 */
const styles = StyleSheet.create({
  groups: { gap: spacing.md },
  group: { gap: spacing.xs },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  // A long name takes a second line.
  option: { maxWidth: '100%', paddingVertical: spacing.xxs, borderRadius: radii.xl },
});
