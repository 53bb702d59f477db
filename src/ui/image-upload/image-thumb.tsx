import CircleX from 'lucide-react-native/icons/circle-x';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { uploadColors } from './upload-colors';

interface ImageThumbProps {
  uri: string;
  size: number;
  borderRadius: number;
  enablePreview: boolean;
  onPress: () => void;
  onRemove: () => void;
}

export function ImageThumb(props: ImageThumbProps) {
  const { uri, size, borderRadius, enablePreview, onPress, onRemove } = props;
  const [loading, setLoading] = useState(true);
  return (
    <View style={{ width: size, height: size }}>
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
      <PressArea aria-label="删除图片" onPress={onRemove} style={styles.remove}>
        <View style={styles.badge}>
          <Icon color={uploadColors.remove} icon={CircleX} size={20} />
        </View>
      </PressArea>
    </View>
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
  // Larger than its badge, for thumbs; the badge sticks out by 6.
  remove: {
    position: 'absolute',
    top: -12,
    right: -12,
    paddingTop: 6,
    paddingRight: 6,
    paddingBottom: 12,
    paddingLeft: 12,
  },
  badge: { borderRadius: 10, backgroundColor: palette.white },
});
