/*
 * Shows a number between two buttons and lets it be typed as well. The parent owns the number; the
 * only state here is the text in the box while it has the focus. Presses, typing and leaving the
 * box all go through `report`, which holds the number to the limits and calls `onChange` only if
 * it differs from `value`.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { IconButton } from '@/ui/icon-button';
import { firstLevelTheme, palette, radii, typography } from '@/ui/theme';

interface StepperProps {
  /** What is counted, for screen readers. */
  label: string;
  value: number;
  min?: number;
  max?: number;
  step?: number;
  /** Gets a number within the limits, also while the box shows one beyond them. */
  onChange: (value: number) => void;
}

export function Stepper({ label, value, min = 0, max = 9999, step = 1, onChange }: StepperProps) {
  /** What the box shows while it has the focus. */
  const [typed, setTyped] = useState<string>();
  // The buttons count from the typed text while there is one. An empty text gives 0.
  const current = typed === undefined ? value : Number(typed);

  // Returns the number within the limits even when there is nothing to report, because `change`
  // needs it for the box.
  function report(number: number): number {
    const allowed = Math.max(min, Math.min(max, number));
    if (allowed !== value) onChange(allowed);
    return allowed;
  }

  // While there is typed text it hides `value`, so it has to be replaced too. With 12000 typed and
  // the default limits, minus gives 11999, held to 9999: the parent has that already, but the box
  // must still change.
  function change(by: number) {
    const next = report(current + by);
    if (typed !== undefined) setTyped(String(next));
  }

  function type(text: string) {
    // A sign or a decimal point is dropped, so -1.5 becomes 15 and only whole numbers from 0 up
    // can be typed.
    const digits = text.replace(/[^0-9]/g, '');
    setTyped(digits);
    report(Number(digits));
  }

  // Dropping the text makes the box show `value` again, so 007 turns into 7. The report matters
  // for a value that came in beyond the limits: 0 with a `min` of 1 is reported as 1 here, even if
  // nothing was typed.
  function leave() {
    setTyped(undefined);
    report(current);
  }

  return (
    <View style={styles.stepper}>
      <StepButton
        disabled={current <= min}
        icon={Minus}
        label={`减少${label}`}
        onPress={() => change(-step)}
      />
      <TextInput
        aria-label={label}
        inputMode="numeric"
        onBlur={leave}
        onChangeText={type}
        onFocus={() => setTyped(String(value))}
        selectTextOnFocus
        style={styles.box}
        value={typed ?? String(value)}
      />
      <StepButton
        disabled={current >= max}
        icon={Plus}
        label={`增加${label}`}
        onPress={() => change(step)}
      />
    </View>
  );
}

type StepButtonProps = Pick<
  ComponentProps<typeof IconButton>,
  'disabled' | 'icon' | 'label' | 'onPress'
>;

function StepButton(props: StepButtonProps) {
  const color = props.disabled ? palette.gray300 : firstLevelTheme.textSecondary;
  return <IconButton {...props} color={color} size={18} style={styles.button} />;
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center' },
  button: { minWidth: 40 },
  box: {
    width: 56,
    height: 36,
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderRadius: radii.sm,
    backgroundColor: palette.white,
    color: firstLevelTheme.text,
    // Smaller text makes a phone's browser zoom in on the field.
    fontSize: typography.title,
    fontVariant: ['tabular-nums'],
    fontWeight: '600',
    textAlign: 'center',
  },
});
