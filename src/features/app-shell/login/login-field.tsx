/*
 * Draws one text field of the login form at its place on the design frame, with a picture as its
 * background. The parent owns the value and receives each change; only the focus is kept here, to
 * draw the outline. Whatever is passed as children comes last and so lies on top.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { KeepFieldColors } from '@/platform/autofill';
import { loginImages } from '@/ui/images/login';
import { Picture } from '@/ui/picture';
import { firstLevelTheme } from '@/ui/theme';
import type { DesignRect } from './login-frame';
import { loginColors, loginStyles } from './login-styles';
import { useLoginLayoutScale } from './use-login-layout-scale';

interface LoginFieldProps
  extends Pick<
    TextInputProps,
    'autoComplete' | 'inputMode' | 'maxLength' | 'onChangeText' | 'onSubmitEditing' | 'value'
  > {
  label: string;
  /**
   * In units of the design frame; rect turns it into window units.
   */
  place: DesignRect;
  placeholder: string;
  ref?: Ref<TextInput>;
  /** Lies over the field. */
  children?: ReactNode;
}

/**
 * The rest, with ref and placeholder among it, is spread first on the input, so the settings
 * written after it win.
 */
export function LoginField({ label, place, children, ...inputProps }: LoginFieldProps) {
  const { rect } = useLoginLayoutScale();
  const [focused, setFocused] = useState(false);
  return (
    <View style={rect(place)}>
      <KeepFieldColors />
      <Picture source={loginImages.fieldBg} style={StyleSheet.absoluteFill} />
      <TextInput
        {...inputProps}
        aria-label={label}
        autoCorrect={false}
        blurOnSubmit={false}
        onBlur={() => setFocused(false)}
        onFocus={() => setFocused(true)}
        placeholderTextColor={loginColors.inputPlaceholder}
        style={[loginStyles.input, styles.input, focused && styles.focused]}
      />
      {children}
    </View>
  );
}

/**
 * The outline takes no part in the layout: going from 0 to 1.5 on focus shifts neither the text
 * nor the field.
 */
const styles = StyleSheet.create({
  input: {
    flex: 1,
    // Positioned, or the browser draws it below the picture.
    position: 'relative',
    paddingHorizontal: 16,
    paddingVertical: 0,
    borderRadius: 14,
    outlineColor: firstLevelTheme.accent,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  focused: { outlineWidth: 1.5 },
});
