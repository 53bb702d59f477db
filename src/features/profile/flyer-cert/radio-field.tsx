/*
 * Draws a required field whose choices exclude one another, laid out as a wrapping row. The parent
 * owns the value: a press only reports the choice, and the mark moves once the new value comes
 * down.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { RadioMark } from '@/ui/radio-mark';
import { RequiredField } from '@/ui/required-field';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import type { Choice } from './cert-choices';

interface RadioFieldProps<Value> {
  label: string;
  choices: readonly Choice<Value>[];
  /**
   * Undefined leaves each choice unmarked.
   */
  value?: Value;
  onChange: (value: Value) => void;
}

/**
 * Value is bound to number, so it can serve as the React key; values must differ within one list.
 */
export function RadioField<Value extends number>(props: RadioFieldProps<Value>) {
  // Renamed to chosen because each choice brings its own value below.
  const { label, choices, value: chosen, onChange } = props;
  return (
    <RequiredField label={label}>
      <View aria-label={label} role="radiogroup" style={styles.choices}>
        {choices.map(({ value, label: text }) => (
          <PressArea
            aria-checked={value === chosen}
            key={value}
            onPress={() => onChange(value)}
            role="radio"
            style={styles.choice}
          >
            <RadioMark checked={value === chosen} />
            <Text style={pageText.body}>{text}</Text>
          </PressArea>
        ))}
      </View>
    </RequiredField>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -spacing.xs },
  // Four fit into the narrowest phone's line; larger text takes further lines.
  choice: {
    minWidth: '25%',
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
  },
});
