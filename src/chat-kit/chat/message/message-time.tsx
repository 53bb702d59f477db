import Clock from 'lucide-react-native/icons/clock';
import { StyleSheet, Text, View } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';
import { getTextGrowth } from '@/platform/text-growth';
import { Icon } from '@/ui/icon';
import { palette } from '@/ui/theme';
import { formatTime } from '../../core/format-time';

/** Lies at the bottom right of the bubble. */
export function MessageTime({ message }: { message: MessageModel }) {
  const { flow, status, time, type } = message;
  const isOverPicture = type === TYPES.MSG_IMAGE || type === TYPES.MSG_VIDEO;
  const color = isOverPicture ? palette.white : '#666666';
  return (
    <View style={[styles.place, isOverPicture && styles.overPicture]}>
      {flow === 'out' && status === 'unSend' ? (
        <View aria-label="发送中" role="img">
          <Icon color={color} icon={Clock} size={ICON_SIZE} />
        </View>
      ) : null}
      <Text style={[styles.time, { color }]}>{formatTime(time * 1000, 'MSG', 24)}</Text>
    </View>
  );
}

/**
 * Ends a text, so that the time has room beside the last line, or else below it. Own messages keep the
 * room for the sending icon, or their bubble would shrink when they are sent.
 */
export function TimeSpace({ flow }: Pick<MessageModel, 'flow'>) {
  const icon = flow === 'out' ? ICON_SIZE + ICON_GAP : 0;
  return <View style={{ width: GAP + icon + TIME_WIDTH * getTextGrowth(), height: 1 }} />;
}

const ICON_SIZE = 14;
const ICON_GAP = 2;
const TIME_WIDTH = 34;
const GAP = 6;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 16,
    bottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: ICON_GAP,
    pointerEvents: 'none',
  },
  // Else it couldn't be read on a bright picture.
  overPicture: {
    right: 10,
    bottom: 6,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  time: { fontSize: 12, fontVariant: ['tabular-nums'], lineHeight: 16, userSelect: 'none' },
});
