/*
 * A required question with one answer, drawn as a group of radio options. It keeps no choice
 * itself: a press passes the option's value to `onChange`, and the mark moves once the parent
 * hands that value back.
 */
import { StyleSheet, View } from 'react-native';
import { RadioOption } from '@/ui/form/radio-option';
import { RequiredField } from '@/ui/form/required-field';
import { spacing } from '@/ui/theme';
import type { Choice } from './cert-choices';

interface RadioFieldProps<Value> {
  label: string;
  choices: readonly Choice<Value>[];
  /**
   * Undefined until something is chosen; no option is marked then.
   */
  value?: Value;
  onChange: (value: Value) => void;
}

/**
 * The values also serve as React keys, so no two choices may share one.
 */
export function RadioField<Value extends number>(props: RadioFieldProps<Value>) {
  const { label, choices, value: chosen, onChange } = props;
  return (
    <RequiredField label={label}>
      <View aria-label={label} role="radiogroup" style={styles.choices}>
        {choices.map(({ value, label: text }) => (
          <RadioOption
            checked={value === chosen}
            key={value}
            onPress={() => onChange(value)}
            style={styles.choice}
            title={text}
          />
        ))}
      </View>
    </RequiredField>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -spacing.xs },
  // Four fit into the narrowest phone's line; larger text takes further lines.
  choice: { minWidth: '25%', gap: 6, paddingRight: 6 },
});
