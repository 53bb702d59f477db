/*
 * Tells the signer what the drawing area is waiting for: a hint to sign while it is empty, a
 * spinner while the signature is uploaded, and nothing in between.
 */
import PenLine from 'lucide-react-native/icons/pen-line';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, spacing } from '@/ui/theme';

interface PadNoticeProps {
  isEmpty: boolean;
  saving: boolean;
  penColor: string;
}

/** Lies over the drawing area and lets all touches through to it. */
export function PadNotice({ isEmpty, saving, penColor }: PadNoticeProps) {
  // Comes before the check for strokes, since there is a drawing during an upload and the notice
  // would otherwise be left out. The veil lets that drawing shine through.
  if (saving) {
    return (
      <View role="status" style={[styles.notice, styles.veil]}>
        <ActivityIndicator color={penColor} size="large" />
        <Text style={styles.text}>正在上传…</Text>
      </View>
    );
  }
  if (!isEmpty) return null;
  return (
    <View style={styles.notice}>
      <Icon color={palette.gray300} icon={PenLine} size={48} />
      <Text style={styles.text}>请在空白区域手写签名</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    gap: spacing.sm,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  text: { ...pageText.secondary, color: lightTheme.textTertiary },
});
