/*
 * Covers its parent with a single press area that shows an icon and a short text, both in the
 * colour of `overVideo`.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { spacing } from '@/ui/theme';
import { overVideo } from './over-video';

/** In the place of a video that failed: a tap anywhere tries it again. */
export function VideoRetry({ onPress }: { onPress: () => void }) {
  return (
    <PressArea onPress={onPress} style={styles.page}>
      <Icon color={overVideo.text.color} icon={RotateCw} size={40} />
      <Text style={[overVideo.text, styles.text]}>点击重试</Text>
    </PressArea>
  );
}

/**
 * Only the size is set for the text; colour and shadow come from `overVideo.text`, which stands
 * before it.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  text: { fontSize: 15 },
});
