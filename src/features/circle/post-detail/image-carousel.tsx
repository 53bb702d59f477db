import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import type { PublishPost } from '@/services/api/publish';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { Pager } from '@/ui/pager';
import { PhotoTile } from '@/ui/photo-tile';
import { getCarouselImages, heightAt } from './carousel-images';

/** The post's pictures, side by side; a press opens them over the whole screen. */
export function ImageCarousel({ post }: { post: PublishPost }) {
  const width = useAppWidth();
  const [page, setPage] = useState(0);
  const images = getCarouselImages(post);
  if (images.length === 0) return null;

  const photos = images.map(({ url }) => resolveLocalImageUrl(url));
  const height = heightAt(width, images[0]);
  return (
    <View style={[styles.frame, { height }]}>
      <Pager contentContainerStyle={styles.strip} onPage={setPage}>
        {images.map((image, index) => (
          <PhotoTile
            index={index}
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice.
            key={index}
            label={`查看第 ${index + 1} 张图片`}
            photos={photos}
            style={{ width, height: image.width > 0 ? heightAt(width, image) : height }}
          />
        ))}
      </Pager>
      {images.length > 1 && (
        <View
          aria-label={`第 ${page + 1} 张，共 ${images.length} 张`}
          role="img"
          style={styles.dots}
        >
          {images.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: one for each picture.
            <View key={index} style={[styles.dot, index === page && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: '#000' },
  // The first picture's height holds for all: others show their middle.
  strip: { alignItems: 'center' },
  dots: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    // Pale pictures would hide it.
    boxShadow: '0 0 3px rgba(17, 19, 24, 0.45)',
  },
  current: { width: 14, backgroundColor: '#FFF' },
});
