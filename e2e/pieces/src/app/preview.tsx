/*
 * Shows thumbnails of pictures in very different shapes and sizes, and opens the image preview at
 * the one pressed. The pictures are SVG drawings made here, server avatars and one data URL under
 * the name of a broken picture. A last button previews a single picture.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { previewImages } from '@/ui/image-preview';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';

/** Field rows under a low sun, as one picture file of the given size. */
function drawField(width: number, height: number, ground: string): string {
  const rows = Array.from({ length: 12 }, (_, row) => {
    // x goes from 0 to 100 over the 12 rows, and the lower end of a line from -100 to 200, so the
    // rows fan out from the point 50, 40 on the horizon.
    const x = (row / 11) * 100;
    return `<path d="M50 40 ${x * 3 - 100} 100" stroke="#00000030" stroke-width="1.5"/>`;
  });
  // The drawing is always 100 by 100 units; with preserveAspectRatio off it stretches to the given
  // width and height instead of leaving bars.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 100 100" preserveAspectRatio="none"><rect width="100" height="40" fill="#F3C9A5"/>
    <circle cx="70" cy="30" r="7" fill="#FFF3DC"/><rect y="40" width="100" height="60" fill="${ground}"/>
    ${rows.join('')}</svg>`;
  // Encoding is needed because a bare # in the colours would start the URL's fragment and cut the
  // picture off.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

const IMAGES = {
  横图: drawField(1600, 500, '#5E7F4E'),
  竖图: drawField(500, 2000, '#7A8B3F'),
  小图: drawField(40, 30, '#A5763B'),
  大图: drawField(8000, 6000, '#3F6F5E'),
  坏图: 'data:image/png;base64,AAAA',
  头像: resolveImageUrl('avatars/3.svg'),
  头像二: resolveImageUrl('avatars/4.svg'),
  头像三: resolveImageUrl('avatars/5.svg'),
  方图: drawField(900, 900, '#8C5A3C'),
};
/**
 * Object.values and Object.entries go in the same order, so the index of a thumbnail is also its
 * place in the preview.
 */
const ADDRESSES = Object.values(IMAGES);

export default function Preview() {
  return (
    <View style={styles.page}>
      {Object.entries(IMAGES).map(([name, uri], index) => (
        <Pressable
          aria-label={name}
          key={name}
          onPress={() => previewImages(ADDRESSES, index)}
          role="button"
        >
          <Picture contentFit="cover" source={uri} style={styles.thumb} />
        </Pressable>
      ))}
      <Text onPress={() => previewImages([IMAGES.横图])} role="button" style={styles.single}>
        只看一张
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 },
  thumb: { width: 104, height: 104, borderRadius: 8 },
  single: { padding: 16 },
});
