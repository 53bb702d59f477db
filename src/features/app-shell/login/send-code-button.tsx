import { Pressable, StyleSheet, Text } from 'react-native';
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
    <Pressable
      disabled={disabled}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        rect(SMS_LOGIN_LAYOUT.sendCode),
        styles.control,
        pressed && loginStyles.pressed,
      ]}
    >
      <Text style={[styles.label, disabled && styles.muted]}>
        {countdown > 0 ? `${countdown}s` : '获取验证码'}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', justifyContent: 'center' },
  label: { color: loginColors.text, fontSize: 14, fontVariant: ['tabular-nums'] },
  muted: { color: loginColors.textMuted },
});
