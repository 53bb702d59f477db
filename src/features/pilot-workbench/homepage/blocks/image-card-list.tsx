import { ScrollView, StyleSheet, View } from 'react-native';
import { resolveImageUrls } from '@/ui/image-url';
import { PhotoTile } from '@/ui/photo-tile';
import { colors, radii, spacing } from '../homepage-theme';
import { SectionTitle } from './section-title';

interface ImageCardListProps {
  title: string;
  /** Keys, paths or addresses. */
  images: readonly string[] | undefined;
}

/** A titled strip of pictures, or nothing where there are none. */
export function ImageCardList({ title, images }: ImageCardListProps) {
  const addresses = resolveImageUrls(images);
  if (addresses.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <SectionTitle title={title} />
      </View>
      <ScrollView
        contentContainerStyle={styles.strip}
        horizontal
        showsHorizontalScrollIndicator={false}
      >
        {addresses.map((_, index) => (
          <PhotoTile
            index={index}
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice.
            key={index}
            label={`${title}，查看第 ${index + 1} 张图片`}
            photos={addresses}
            style={styles.card}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: spacing.xl },
  title: { paddingHorizontal: spacing.lg },
  // The strip itself reaches to the screen's edges, so that it doesn't end in the middle of the white.
  strip: { gap: 10, paddingHorizontal: spacing.lg },
  card: {
    width: 100,
    height: 100,
    borderRadius: radii.md,
    backgroundColor: colors.card,
  },
});
