/*
 * Shows the hot brands as a strip of logos that scrolls sideways. A press hands the brand to
 * `useOpenBrand`, with a source that keeps these clicks apart from those in the full list.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { MerchantLogo } from '@/ui/merchant-row/merchant-logo';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import type { Brand } from './brands';
import { useOpenBrand } from './use-open-brand';

export function HotBrands({ brands }: { brands: Brand[] }) {
  const openBrand = useOpenBrand('hot_list');
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {brands.map((brand) => (
        <PressArea
          aria-label={`查看${brand.name}品牌`}
          key={brand.id}
          onPress={() => openBrand(brand)}
          style={styles.tile}
        >
          <MerchantLogo logo={brand.logoUrl} logoSize={44} name={brand.name} />
          <Text numberOfLines={1} style={styles.name}>
            {brand.name}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  );
}

/**
 * Wider than the logo of 44 by 32, so 16 stay free on each side of it. The row takes these 16 off
 * its padding. The 44 there and in `logoSize` must change together, or the first logo leaves the
 * heading's line.
 */
const TILE_WIDTH = 76;

const styles = StyleSheet.create({
  // The first logo stands below the heading, and not its wider tile.
  row: { paddingHorizontal: layout.pagePadding - (TILE_WIDTH - 44) / 2 },
  tile: {
    width: TILE_WIDTH,
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xxs,
    paddingVertical: spacing.xs,
  },
  name: { ...pageText.caption, textAlign: 'center' },
});
