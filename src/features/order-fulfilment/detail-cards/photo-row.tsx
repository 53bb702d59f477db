import { StyleSheet, View } from 'react-native';
import { orderImages } from '@/ui/images/order';
import { o } from '@/ui/order-tokens';
import { PhotoTile } from '@/ui/photo-tile';
import { Picture } from '@/ui/picture';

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
      {urls.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a photo may be there twice.
        <View key={index} style={styles.cell}>
          <PhotoTile
            index={index}
            label={`查看第 ${index + 1} 张图片`}
            photos={urls}
            style={styles.tile}
          />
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
    borderRadius: 10,
    backgroundColor: o.placeholder,
  },
  camera: { width: 28, height: 28 },
});
