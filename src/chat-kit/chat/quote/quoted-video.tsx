/*
 * Shows a quoted video as its cover with a small play mark in the middle, or as the translated
 * word for a video while the original isn't there. The cover is optional: without it the mark
 * stands on the plain ground of the box.
 */
import Play from 'lucide-react-native/icons/play';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { type MessageModel, TUITranslateService, TYPES } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { Picture } from '@/ui/picture';
import { palette } from '@/ui/theme';
import { computeSkeletonSize } from '../../core/compute-skeleton-size';

interface QuotedVideoProps {
  /** Missing where it hasn't been loaded. */
  originalMessage: MessageModel | undefined;
  quotedTextStyle: StyleProp<TextStyle>;
  maxWidth: number;
}

export function QuotedVideo({ originalMessage, quotedTextStyle, maxWidth }: QuotedVideoProps) {
  const name = TUITranslateService.t('Chat.VIDEO');
  // Past this line the original is known to be a video, so its snapshot fields can be read.
  if (originalMessage?.type !== TYPES.MSG_VIDEO) return <Text style={quotedTextStyle}>{name}</Text>;
  const { snapshotUrl, snapshotWidth, snapshotHeight } = originalMessage.getMessageContent();
  // One limit serves both directions, so an upright cover is bounded in height as well.
  const size = computeSkeletonSize(snapshotWidth, snapshotHeight, maxWidth, maxWidth);
  // The box carries the name and the image role for the cover and the mark together.
  return (
    <View aria-label={name} role="img" style={[styles.box, size]}>
      {snapshotUrl ? <Picture source={snapshotUrl} style={StyleSheet.absoluteFill} /> : null}
      <View style={styles.mark}>
        <Icon color={palette.white} filled icon={Play} size={6} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The ground shows where a video has no cover.
  box: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.gray300 },
  mark: {
    width: 10,
    height: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
});
