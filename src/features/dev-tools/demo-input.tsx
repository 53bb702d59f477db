import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';

interface DemoInputProps extends Pick<TextInputProps, 'onChangeText' | 'placeholder' | 'value'> {
  label: string;
}

export function DemoInput({ label, ...inputProps }: DemoInputProps) {
  const [focused, setFocused] = useState(false);
  return (
    <TextInput
      {...inputProps}
      aria-label={label}
      onBlur={() => setFocused(false)}
      onFocus={() => setFocused(true)}
      placeholderTextColor={firstLevelTheme.textTertiary}
      style={[styles.input, focused && styles.focused]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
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
  focused: { borderColor: firstLevelTheme.accent },
});
