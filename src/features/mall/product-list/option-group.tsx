/*
 * Draws one filter as a heading with a chip for each option. It keeps no state: the chosen codes
 * come in, a press goes out through onToggle, and the chips change when the parent passes other
 * codes.
 */
import { StyleSheet, View } from 'react-native';
import { type FilterOption, getOptionCode } from '@/services/api/scene-product';
import { Chip } from '@/ui/chip';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { type Filter, SCENE_KEY } from './filters';

interface OptionGroupProps {
  filter: Filter;
  /** The chosen ones. */
  codes?: string[];
  /**
   * Gets the whole option, so that the caller has its name besides the code.
   */
  onToggle: (key: string, option: FilterOption) => void;
}

export function OptionGroup({
  filter: { key, name, options },
  codes = [],
  onToggle,
}: OptionGroupProps) {
  // Else a heading would stand with nothing below it.
  if (options.length === 0) return null;
  // Decides only the roles, checkboxes or radios. That a radio replaces the one before is up to
  // whoever handles onToggle.
  const isMultiple = key === SCENE_KEY;
  return (
    <View style={styles.group}>
      <Heading style={pageText.label} title={name} />
      <View aria-label={name} role={isMultiple ? 'group' : 'radiogroup'} style={styles.options}>
        {options.map((option) => {
          const code = getOptionCode(option);
          return (
            <Chip
              chosen={codes.includes(code)}
              key={code}
              onPress={() => onToggle(key, option)}
              role={isMultiple ? 'checkbox' : 'radio'}
              style={styles.option}
              title={option.name}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: spacing.xs },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  // A long name takes a second line.
  option: { maxWidth: '100%', paddingVertical: spacing.xxs, borderRadius: radii.xl },
});
