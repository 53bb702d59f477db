/*
 * Draws the login button as a picture with a spinner over it while a login is under way. Being
 * busy also disables the press, so a second login cannot be sent from here meanwhile.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { loginImages } from '@/ui/images/login';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { loginColors, loginStyles } from './login-styles';

interface LoginButtonProps {
  busy: boolean;
  onPress: () => void;
  /**
   * Has to give the place and size: the button sets neither, and its picture only fills what is
   * there.
   */
  style: StyleProp<ViewStyle>;
}

export function LoginButton({ busy, onPress, style }: LoginButtonProps) {
  return (
    <PressArea
      aria-busy={busy}
      aria-label="登录"
      disabled={busy}
      onPress={onPress}
      pressedOpacity={loginStyles.pressed.opacity}
      style={[styles.button, style]}
    >
      <Picture source={loginImages.btnLogin} style={StyleSheet.absoluteFill} />
      {busy && <ActivityIndicator color={loginColors.text} size="small" style={styles.spinner} />}
    </PressArea>
  );
}

/**
 * The spinner is positioned, so its coming and going moves nothing.
 */
const styles = StyleSheet.create({
  /** Shows until the picture is there, and lies within its corners. */
  button: { borderRadius: 16, backgroundColor: '#B5581F' },
  spinner: { position: 'absolute', top: 0, bottom: 0, right: 16 },
});
