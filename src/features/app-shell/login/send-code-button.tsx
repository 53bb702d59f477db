import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { loginColors, loginStyles } from './login-styles';
import { SMS_LOGIN_LAYOUT } from './sms-login-layout';
import { useLoginLayoutScale } from './use-login-layout-scale';

interface SendCodeButtonProps {
  /** Seconds until another code can be asked for. */
  countdown: number;
  disabled: boolean;
  onPress: () => void;
}

export function SendCodeButton({ countdown, disabled, onPress }: SendCodeButtonProps) {
  const { rect } = useLoginLayoutScale();
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={loginStyles.pressed.opacity}
      style={[rect(SMS_LOGIN_LAYOUT.sendCode), styles.control]}
    >
      <Text style={[styles.label, disabled && styles.muted]}>
        {countdown > 0 ? `${countdown}s` : '获取验证码'}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', justifyContent: 'center' },
  label: { color: loginColors.text, fontSize: 14, fontVariant: ['tabular-nums'] },
  muted: { color: loginColors.textMuted },
});
