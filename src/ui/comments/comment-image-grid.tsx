/*
 * Turns the image text of a comment into a wrapping row of square thumbnails, each of which opens
 * the whole list at its own position.
 */
import { StyleSheet, View } from 'react-native';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { parseCommentImages } from './parse-comment-images';

interface CommentImageGridProps {
  images: string;
  onPress: (addresses: string[], index: number) => void;
}

/** Thumbnails of a comment's pictures. */
export function CommentImageGrid({ images, onPress }: CommentImageGridProps) {
  // Dropping empty addresses comes before numbering, so labels, positions and the list handed to
  // onPress agree. If the second of three resolves to nothing, the third is labelled 2 and opens
  // index 1 of a list of two.
  const addresses = parseCommentImages(images).map(resolveLocalImageUrl).filter(Boolean);
  // Without this a comment with no pictures would still get the grid's top margin.
  if (addresses.length === 0) return null;
  return (
    <View style={styles.grid}>
      {addresses.map((address, index) => (
        <PressArea
          aria-label={`查看第 ${index + 1} 张图片`}
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice.
          key={index}
          onPress={() => onPress(addresses, index)}
          style={styles.thumbnail}
        >
          <Picture contentFit="cover" source={address} style={StyleSheet.absoluteFill} />
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: spacing.xs },
  thumbnail: {
    width: 72,
    height: 72,
    overflow: 'hidden',
    borderRadius: radii.xs,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
});
