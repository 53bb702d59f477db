/*
 * Lays out the head of a product's page: a pager with the video, if any, before the pictures, and
 * a counter and a back button on top. The addresses are tidied before anything is counted, so
 * pager, counter and the photo list handed to the tiles agree. The pager reports its page into one
 * piece of state, which words the counter and tells the video whether it is the page in view.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ImageIcon from 'lucide-react-native/icons/image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppWidth } from '@/platform/app-frame';
import { Icon } from '@/ui/icon';
import { IconButton } from '@/ui/icon-button';
import { Pager } from '@/ui/pager';
import { PhotoTile } from '@/ui/photo-tile';
import { PictureCounter } from '@/ui/picture-counter';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { ProductVideo } from './product-video';

interface ProductImageCarouselProps {
  /** Complete addresses, of which some may be empty or come twice. */
  carouselImages?: readonly string[];
  /** Shows when there are no others. */
  mainImage?: string;
  /** Comes before the pictures. */
  video?: string;
  showBackButton?: boolean;
  onBackPress?: () => void;
}

/** The video and the pictures at the head of a product's page; a press opens these over the whole screen. */
export function ProductImageCarousel({
  carouselImages = [],
  mainImage = '',
  video,
  showBackButton = true,
  onBackPress = () => {},
}: ProductImageCarouselProps) {
  const width = useAppWidth();
  const { top } = useSafeAreaInsets();
  // Counts from zero, so the counter adds one; page 0 is the video whenever there is one.
  const [page, setPage] = useState(0);
  // Without a list the main picture becomes a list of one. Its default, an empty text, is dropped
  // in the next step and leaves no images.
  const given = carouselImages.length > 0 ? carouselImages : [mainImage];
  // A repeated address keeps its first place: a, empty, b, a becomes a, b. The address is also the
  // key of its tile, so it has to be unique.
  const images = [...new Set(given.filter(Boolean))];
  const count = images.length + (video ? 1 : 0);
  // Four to three: a width of 390 gives 292.5, rounded to 293. Frame, video and tiles share this
  // size.
  const size = { width, height: Math.round((width * 3) / 4) };

  return (
    <View style={[styles.frame, size]}>
      {count === 0 ? (
        <NoPicture />
      ) : (
        <Pager onPage={setPage}>
          {video ? (
            <ProductVideo isShown={page === 0} key={video} style={size} url={video} />
          ) : null}
          {images.map((image, index) => (
            <PhotoTile
              index={index}
              key={image}
              label="预览商品图片"
              photos={images}
              style={size}
            />
          ))}
        </Pager>
      )}
      {count > 1 && <PictureCounter style={styles.counter} text={`${page + 1}/${count}`} />}
      {showBackButton && (
        <IconButton
          color={firstLevelTheme.text}
          icon={ArrowLeft}
          label="返回"
          onPress={onBackPress}
          style={[styles.back, { top: top + spacing.sm }]}
        />
      )}
    </View>
  );
}

/**
 * Takes its height from the frame, which keeps its size without pictures, so the blocks below stay
 * in place.
 */
function NoPicture() {
  return (
    <View style={styles.empty}>
      <Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={40} strokeWidth={1.5} />
      <Text style={pageText.secondary}>暂无商品图片</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: firstLevelTheme.surfaceMuted },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
  },
  counter: { top: spacing.sm, right: spacing.sm },
  back: {
    position: 'absolute',
    left: spacing.sm,
    borderRadius: radii.pill,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
});
