/*
 * Draws the text button that asks for a code. The parent decides on the label and on when it is
 * disabled, so any countdown is run there; this part only mutes the text and blocks the press.
 */
import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { spacing } from '@/ui/theme';
import { loginColors, loginStyles } from './login-styles';
import { SMS_LOGIN_LAYOUT } from './sms-login-layout';
import { useLoginLayoutScale } from './use-login-layout-scale';

interface SendCodeButtonProps {
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/** At the right end of the code's field; large text makes it wider. */
export function SendCodeButton({ label, disabled, onPress }: SendCodeButtonProps) {
  // The design width is only a minimum, and it grows with the form.
  const { scale } = useLoginLayoutScale();
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={loginStyles.pressed.opacity}
      style={[styles.control, { minWidth: SMS_LOGIN_LAYOUT.sendCode.width * scale }]}
    >
      <Text style={[styles.label, disabled && styles.muted]}>{label}</Text>
    </PressArea>
  );
}

/**
 * Top and bottom of 0 give it the full height of its parent. Digits of equal width keep the label
 * steady while a number in it changes.
 */
const styles = StyleSheet.create({
  control: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
  },
  label: { color: loginColors.text, fontSize: 14, fontVariant: ['tabular-nums'] },
  muted: { color: loginColors.textMuted },
});
