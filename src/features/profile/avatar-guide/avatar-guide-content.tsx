/*
 * Lays out the guide's picture and, below it, two buttons of equal width, one to put the upload
 * off and one to start it. It keeps no state: a press goes straight to the handler from the props.
 * The button height and the gap come from place-guide, where placeCard uses the same two values to
 * work out the card's height.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { palette, typography } from '@/ui/theme';
import { GuidePicture } from './guide-picture';
import { BUTTON_HEIGHT, BUTTONS_GAP } from './place-guide';

interface AvatarGuideContentProps {
  onDismiss: () => void;
  onUpload: () => void;
}

export function AvatarGuideContent({ onDismiss, onUpload }: AvatarGuideContentProps) {
  return (
    <View style={styles.content}>
      <GuidePicture />
      <View style={styles.buttons}>
        <PressArea
          accessibilityHint="关闭头像上传提示"
          aria-label="稍后再说"
          onPress={onDismiss}
          pressedOpacity={0.72}
          style={[styles.button, styles.outlined]}
        >
          <Text style={styles.buttonText}>稍后再说</Text>
        </PressArea>
        <PressArea
          accessibilityHint="前往设置页选择并上传头像"
          aria-label="立即上传头像"
          onPress={onUpload}
          pressedOpacity={0.72}
          style={[styles.button, styles.filled]}
        >
          <Text style={styles.buttonText}>立即上传</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * The card's height is reckoned, not measured: at a width of 306 it is 306 × 61 / 78 + 16 + 48,
 * about 303. Another row or a padding here has to be added in placeCard too.
 */
const styles = StyleSheet.create({
  content: { gap: BUTTONS_GAP },
  buttons: { flexDirection: 'row', gap: 20 },
  button: {
    flex: 1,
    height: BUTTON_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BUTTON_HEIGHT / 2,
  },
  outlined: { borderWidth: 1, borderColor: palette.white },
  filled: { backgroundColor: '#121218' },
  buttonText: { color: palette.white, fontSize: typography.title, fontWeight: '600' },
});
