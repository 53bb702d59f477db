import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';

type OwnProps = 'aria-label' | 'onFocus' | 'placeholderTextColor';

export interface TextFieldProps extends Omit<TextInputProps, OwnProps> {
  ref?: Ref<TextInput>;
  /** What is asked for, for screen readers. */
  label: string;
}

/** A box to write in: one line, or several with `multiline`. */
export function TextField({ label, onBlur, style, ...input }: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  return (
    <TextInput
      {...input}
      aria-label={label}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      onFocus={() => setFocused(true)}
      placeholderTextColor={firstLevelTheme.textTertiary}
      style={[
        fieldStyles.box,
        fieldStyles.text,
        styles.input,
        input.multiline && styles.lines,
        focused && styles.focused,
        style,
      ]}
    />
  );
}

/** Also for what stands among fields and is pressed instead. */
export const fieldStyles = StyleSheet.create({
  box: {
    minHeight: layout.minTouchTarget,
    paddingHorizontal: spacing.sm,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.sm,
    borderWidth: 1,
  },
  // Smaller text makes a phone's browser zoom in on the field.
  text: { color: firstLevelTheme.text, fontSize: typography.title },
});

const styles = StyleSheet.create({
  input: {
    // A browser's input is at least 20 letters wide otherwise.
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  lines: {
    minHeight: 112,
    // A phone's field grows with its text.
    maxHeight: 224,
    paddingVertical: spacing.sm,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  focused: { borderColor: firstLevelTheme.accent },
});
