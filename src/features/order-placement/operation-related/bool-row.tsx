import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RadioMark } from '@/features/order-placement/radio-mark';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';
import { FieldLabel } from './field-label';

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

export function BoolRow({ label, value, required, onChange }: BoolRowProps) {
  return (
    <View aria-label={label} role="radiogroup" style={styles.row}>
      <FieldLabel required={required} title={label} />
      <View style={styles.choices}>
        {CHOICES.map((choice) => (
          <Pressable
            aria-checked={choice.value === value}
            key={choice.text}
            onPress={() => onChange(choice.value)}
            role="radio"
            style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
          >
            <RadioMark checked={choice.value === value} />
            <Text style={styles.text}>{choice.text}</Text>
          </Pressable>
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
  choice: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xs,
  },
  pressed: { opacity: 0.7 },
  text: { color: firstLevelTheme.text, fontSize: typography.body },
});
