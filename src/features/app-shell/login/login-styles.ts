/*
 * Holds the colours and text styles that the login screens share. The background is taken from the
 * design frame, so the screens and the stack behind them have one colour.
 */
import { StyleSheet } from 'react-native';
import { LOGIN_FRAME } from './login-frame';

export const loginColors = {
  background: LOGIN_FRAME.bg,
  text: '#FFFFFF',
  textSecondary: 'rgba(255,255,255,0.85)',
  textMuted: 'rgba(255,255,255,0.55)',
  inputText: '#FFFFFF',
  inputPlaceholder: 'rgba(255,255,255,0.45)',
  link: '#FFFFFF',
  error: '#F53F3F',
} as const;

/**
 * Places and most sizes are left to the components. The buttons read pressed.opacity as a number
 * for their pressedOpacity, so that entry must keep a plain opacity.
 */
export const loginStyles = StyleSheet.create({
  slogan: {
    color: loginColors.text,
    fontSize: 20,
    fontWeight: 'bold',
    letterSpacing: 2.4,
    textAlign: 'center',
  },
  roleSubtitle: { color: loginColors.textSecondary, fontSize: 14, textAlign: 'center' },
  title: { color: loginColors.text, fontSize: 20, fontWeight: 'bold', lineHeight: 28 },
  subtitle: { color: loginColors.textSecondary, fontSize: 12, lineHeight: 18 },
  input: { color: loginColors.inputText, fontSize: 14 },
  agreement: { color: loginColors.textMuted, fontSize: 12, lineHeight: 14 },
  link: { color: loginColors.link, fontWeight: 'bold', textDecorationLine: 'underline' },
  error: { color: loginColors.error, fontSize: 12, lineHeight: 18 },
  pressed: { opacity: 0.88 },
});
