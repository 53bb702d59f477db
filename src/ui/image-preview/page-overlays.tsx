/*
 * Covers its parent with a centred note, either while a picture loads or after it failed. Neither
 * note keeps state: the owner decides which one shows and does the reloading.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { darkTheme, radii, spacing } from '@/ui/theme';

export function LoadingNote() {
  return (
    <View style={[styles.overlay, styles.untouchable]}>
      <LoadingIndicator inverse label="正在加载高清图片" size="page" variant="white" />
    </View>
  );
}

/**
 * Only the button takes touches; those beside it reach what lies beneath. The button is at least
 * 40 high, and 8 more on either side make it 56 to the finger.
 */
export function LoadFailure({ onReload }: { onReload: () => void }) {
  return (
    <View style={[styles.overlay, styles.letThrough]}>
      <Icon color={darkTheme.textTertiary} icon={ImageIcon} size={48} />
      <Text style={styles.text}>图片加载失败</Text>
      <PressArea aria-label="重新加载图片" hitSlop={8} onPress={onReload} style={styles.button}>
        <Text style={styles.buttonText}>重新加载</Text>
      </PressArea>
    </View>
  );
}

/**
 * `none` shuts out the whole overlay with its children, while `box-none` shuts out only the
 * overlay itself and leaves its button pressable.
 */
const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  untouchable: { pointerEvents: 'none' },
  letThrough: { pointerEvents: 'box-none' },
  text: { ...darkText.secondary, marginTop: spacing.sm },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    marginTop: spacing.md,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    borderRadius: radii.pill,
  },
  buttonText: { ...darkText.label, fontWeight: '600' },
});
