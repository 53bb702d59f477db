import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { loginImages } from '@/ui/images';
import { Picture } from '@/ui/picture';
import { loginColors, loginStyles } from './login-styles';

interface LoginButtonProps {
  busy: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
}

export function LoginButton({ busy, onPress, style }: LoginButtonProps) {
  return (
    <Pressable
      aria-busy={busy}
      aria-label="登录"
      disabled={busy}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [style, pressed && loginStyles.pressed]}
    >
      <Picture source={loginImages.btnLogin} style={StyleSheet.absoluteFill} />
      {busy && <ActivityIndicator color={loginColors.text} size="small" style={styles.spinner} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', top: 0, bottom: 0, right: 16 },
});
