/*
 * Draws one picked picture as a square tile that opens the preview when pressed and has a cross to
 * remove it. A spinner on an opaque cover hides the picture between the start and the end of a
 * load. The tile keeps no list of its own: both presses go to the callbacks of its owner.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { RemovableTile } from './removable-tile';
import { uploadColors } from './upload-colors';

interface ImageThumbProps {
  uri: string;
  size: number;
  borderRadius: number;
  /**
   * When false the picture ignores presses, but the cross still works, since it lies outside the
   * disabled area.
   */
  enablePreview: boolean;
  onPress: () => void;
  onRemove: () => void;
}

export function ImageThumb(props: ImageThumbProps) {
  const { uri, size, borderRadius, enablePreview, onPress, onRemove } = props;
  // Starts as true so that the cover is there from the first drawing, before any load event has
  // come.
  const [loading, setLoading] = useState(true);
  return (
    <RemovableTile label="删除图片" onRemove={onRemove} size={size}>
      <PressArea
        aria-label="预览图片"
        disabled={!enablePreview}
        onPress={onPress}
        style={[styles.picture, { borderRadius }]}
      >
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          onLoadEnd={() => setLoading(false)}
          onLoadStart={() => setLoading(true)}
          source={uri}
          style={StyleSheet.absoluteFill}
          transition={150}
        />
        {loading && (
          <View style={styles.cover}>
            <ActivityIndicator color={uploadColors.hint} size="small" />
          </View>
        )}
      </PressArea>
    </RemovableTile>
  );
}

const styles = StyleSheet.create({
  // The cover's colour, so that nothing shines through while the picture fades in.
  picture: { flex: 1, overflow: 'hidden', backgroundColor: uploadColors.ground },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: uploadColors.ground,
  },
});
