/*
 * Draws a confirming button whose caller owns both the action and the disabled state. The label is
 * looked up by key at each render, so the chat's texts must have been provided by then.
 */
import { StyleSheet, Text } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { CHAT_BLUE } from './chat-blue';

interface ConfirmButtonProps {
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Without `disabled` the second style entry is undefined, which React Native skips.
 */
export function ConfirmButton({ disabled, onPress }: ConfirmButtonProps) {
  return (
    <PressArea
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.dim]}
    >
      <Text style={styles.text}>{TUITranslateService.t('Common.CONFIRM')}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: CHAT_BLUE,
  },
  dim: { opacity: 0.5 },
  text: { color: palette.white, fontSize: 16, fontWeight: '700' },
});
