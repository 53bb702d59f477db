/*
 * A labelled row of equally wide options with the semantics of a radio group. It keeps no state: a
 * press only calls onChange, and the mark moves once the parent passes the new value back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { DemoField } from './demo-field';

/**
 * The component narrows Value to strings and numbers because each value is also a React key, so
 * the values of one list must differ.
 */
interface DemoChoiceProps<Value> {
  label: string;
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** One of a few, side by side. */
export function DemoChoice<Value extends string | number>(props: DemoChoiceProps<Value>) {
  const { label, options, value, onChange } = props;
  return (
    <DemoField label={label}>
      <View aria-label={label} role="radiogroup" style={styles.row}>
        {options.map((option) => {
          // Strict equality: the number 1 does not match the string '1', and a value found in no
          // option leaves all of them unmarked.
          const chosen = option.value === value;
          return (
            <PressArea
              aria-checked={chosen}
              key={option.value}
              onPress={() => onChange(option.value)}
              role="radio"
              style={[styles.option, chosen && styles.chosen]}
            >
              <Text style={[styles.text, chosen && styles.chosenText]}>{option.label}</Text>
            </PressArea>
          );
        })}
      </View>
    </DemoField>
  );
}

/**
 * Both states have a border of the same width and only its colour changes, so choosing does not
 * move the layout.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  option: {
    flex: 1,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.sm,
    borderWidth: 1,
  },
  chosen: { borderColor: firstLevelTheme.accent, backgroundColor: firstLevelTheme.accentSoft },
  text: { ...pageText.label, textAlign: 'center' },
  chosenText: { color: firstLevelTheme.accentPressed, fontWeight: '600' },
});
