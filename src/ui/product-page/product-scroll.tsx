import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { commerce } from '@/ui/commerce';
import { resolveImageUrls } from '@/ui/image-url';
import { spacing } from '@/ui/theme';
import { getProductBottomBarInset } from './product-bottom-bar-inset';
import { ProductImageCarousel } from './product-image-carousel';

interface ProductScrollProps {
  /** Keys or addresses. */
  pictures: string[];
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
}

/** What stands above the bottom bar of a product's page, its pictures first. */
export function ProductScroll({ pictures, onRefresh, children }: ProductScrollProps) {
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
      <ProductImageCarousel carouselImages={resolveImageUrls(pictures)} showBackButton={false} />
      <View style={styles.blocks}>{children}</View>
    </BoundedRefreshScrollView>
  );
}

const styles = StyleSheet.create({ blocks: { gap: commerce.cardGap } });
