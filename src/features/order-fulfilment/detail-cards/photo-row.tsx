import { StyleSheet, View } from 'react-native';
import { previewImages } from '@/ui/image-preview';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';

interface PhotoRowProps {
  urls: readonly string[];
  /** How many empty cells stand in for photos when there are none. */
  placeholderCount: number;
}

/** Square cells, three to a line. */
export function PhotoRow({ urls, placeholderCount }: PhotoRowProps) {
  const placeholders = urls.length > 0 ? 0 : placeholderCount;
  return (
    <View style={styles.row}>
      {urls.map((url, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a photo may be there twice.
        <View key={index} style={styles.cell}>
          <PressArea
            aria-label={`查看第 ${index + 1} 张图片`}
            onPress={() => previewImages(urls, index)}
            style={styles.tile}
          >
            <Picture
              cachePolicy="memory-disk"
              contentFit="cover"
              source={url}
              style={StyleSheet.absoluteFill}
              transition={150}
            />
          </PressArea>
        </View>
      ))}
      {Array.from({ length: placeholders }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cells are all alike.
        <View key={index} style={styles.cell}>
          <View style={styles.tile}>
            <Picture source={orderImages.icCamera} style={styles.camera} />
          </View>
        </View>
      ))}
    </View>
  );
}

const HALF_GAP = 4;

const styles = StyleSheet.create({
  // The cells bring half a gap on each side; this takes the outer halves back.
  row: { flexDirection: 'row', flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { width: '33.33%', aspectRatio: 1, padding: HALF_GAP },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: o.placeholder,
  },
  camera: { width: 28, height: 28 },
});
