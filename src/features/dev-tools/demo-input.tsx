import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';
import { DemoField } from './demo-field';

type OwnProps = 'aria-label' | 'onBlur' | 'onFocus' | 'placeholderTextColor' | 'style';

interface DemoInputProps extends Omit<TextInputProps, OwnProps> {
  label: string;
  /** Where the page says it already; screen readers hear it all the same. */
  hideLabel?: boolean;
  /** Stands beside the input. */
  action?: ReactNode;
}

export function DemoInput({ label, hideLabel, action, ...inputProps }: DemoInputProps) {
  const [focused, setFocused] = useState(false);
  const input = (
    <View style={styles.row}>
      <TextInput
        {...inputProps}
        aria-label={label}
        onBlur={() => setFocused(false)}
        onFocus={() => setFocused(true)}
        placeholderTextColor={firstLevelTheme.textTertiary}
        style={[styles.input, inputProps.multiline && styles.lines, focused && styles.focused]}
      />
      {action}
    </View>
  );
  return hideLabel ? input : <DemoField label={label}>{input}</DemoField>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  input: {
    flex: 1,
    // A browser's input is at least 20 letters wide otherwise.
    minWidth: 0,
    minHeight: layout.minTouchTarget,
    paddingHorizontal: spacing.sm,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.sm,
    borderWidth: 1,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: firstLevelTheme.text,
    fontSize: typography.title,
  },
  lines: { height: 120, paddingVertical: spacing.sm, textAlignVertical: 'top' },
  focused: { borderColor: firstLevelTheme.accent },
});
