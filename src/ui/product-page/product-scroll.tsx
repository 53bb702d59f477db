/*
 * Scrolls a product's page, with the carousel on top and the caller's blocks spaced evenly below
 * it. Pictures and video arrive as stored and are resolved here, because the carousel expects
 * complete addresses. Pulling down runs the caller's refresh.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { commerce } from '@/ui/commerce';
import { resolveImageUrl, resolveImageUrls } from '@/ui/image-url';
import { spacing } from '@/ui/theme';
import { isVideoUrl } from './is-video-url';
import { getProductBottomBarInset } from './product-bottom-bar-inset';
import { ProductImageCarousel } from './product-image-carousel';

interface ProductScrollProps {
  /** Keys or addresses. Videos among them are left out. */
  pictures: string[];
  /** Comes before the pictures. */
  video?: string;
  /**
   * Its promise goes to the scroll view as it is, so the caller decides when a refresh is over.
   */
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
}

/** What stands above the bottom bar of a product's page, its pictures first. */
export function ProductScroll({ pictures, video, onRefresh, children }: ProductScrollProps) {
  // The inset of the bottom bar depends on the safe area. Padding by it, plus a gap, lets the last
  // block scroll clear of the bar.
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = getProductBottomBarInset(bottom) + spacing.md;
  return (
    <BoundedRefreshScrollView
      contentContainerStyle={{ paddingBottom }}
      onRefresh={onRefresh}
      refreshBackgroundColor={commerce.pageBg}
      refreshDensity="compact"
      refreshTopInset={0}
      refreshVariant="light"
      showsVerticalScrollIndicator={false}
    >
      <ProductImageCarousel
        carouselImages={resolveImageUrls(pictures.filter((link) => !isVideoUrl(link)))}
        showBackButton={false}
        video={resolveImageUrl(video)}
      />
      <View style={styles.blocks}>{children}</View>
    </BoundedRefreshScrollView>
  );
}

const styles = StyleSheet.create({ blocks: { gap: commerce.cardGap } });
