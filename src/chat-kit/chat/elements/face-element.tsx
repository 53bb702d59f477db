/*
 * Shows a sent big emoji at a fixed size, fitted whole into its box and announced to screen
 * readers as an image.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentOf } from '@/platform/im';
import { Picture } from '@/ui/picture';

export function FaceElement({ data }: { data: ContentOf<'face'> }) {
  return (
    <View aria-label="表情" role="img">
      <Picture contentFit="contain" draggable={false} source={data.url} style={styles.face} />
    </View>
  );
}

const styles = StyleSheet.create({ face: { width: 90, height: 88 } });
