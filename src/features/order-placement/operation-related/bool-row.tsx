/*
 * Asks one question with two radio options beside its label. The answer lives with the caller: a
 * press only reports the chosen value through `onChange`, and the mark moves once the new `value`
 * comes back.
 */
import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/ui/form/field-label';
import { RadioOption } from '@/ui/form/radio-option';
import { layout, spacing } from '@/ui/theme';

/**
 * The texts double as React keys, so they must differ.
 */
const CHOICES = [
  { value: true, text: '有' },
  { value: false, text: '无' },
] as const;

interface BoolRowProps {
  label: string;
  /** Null until it is answered. */
  value: boolean | null;
  required?: boolean;
  onChange: (value: boolean) => void;
}

/**
 * Choices are compared with `===`, so null matches neither and both stay unmarked, which keeps an
 * open question apart from one answered 无.
 */
export function BoolRow({ label, value, required, onChange }: BoolRowProps) {
  return (
    <View aria-label={label} role="radiogroup" style={styles.row}>
      <FieldLabel required={required} title={label} />
      <View style={styles.choices}>
        {CHOICES.map((choice) => (
          <RadioOption
            checked={choice.value === value}
            key={choice.text}
            onPress={() => onChange(choice.value)}
            style={styles.choice}
            title={choice.text}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: layout.pagePadding,
  },
  choices: { flexDirection: 'row', paddingRight: spacing.xs },
  choice: { paddingHorizontal: spacing.xs },
});
