/*
 * Draws a picture message in a box whose size is settled before the picture loads. The box carries
 * the bubble's corners, and the picture fills it without being cropped.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentOf, MessageModel } from '@/platform/im';
import { Picture } from '@/ui/picture';
import { getBubbleCorners } from './bubble-corners';
import { useMediaBox } from './media-box';

interface ImageElementProps {
  data: ContentOf<'image'>;
  flow: MessageModel['flow'];
  isJoinedMessage: boolean;
}

export function ImageElement({ data, flow, isJoinedMessage }: ImageElementProps) {
  const box = useMediaBox(data);
  return (
    <View
      aria-label="图片"
      role="img"
      style={[styles.box, box, getBubbleCorners(flow, isJoinedMessage)]}
    >
      <Picture
        contentFit="contain"
        draggable={false}
        source={data.url}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * Without this the picture's own square corners would stick out over the rounded ones.
 */
const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
