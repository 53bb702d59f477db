/*
 * Draws one found product as a card with two separate actions: the card opens the product, and a
 * smaller button opens its shop. The shop button lies over the card's lower right corner, and the
 * shop name leaves room for it, so the two depend on the same width.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import { StyleSheet, Text, View } from 'react-native';
import { getTextGrowth } from '@/platform/text-growth';
import type { StoreCatalogItem } from '@/services/api/store';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { EnterLabel } from '@/ui/merchant-row/enter-button';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

interface FoundGoodsProps {
  goods: StoreCatalogItem;
  onPress: () => void;
  onEnterShop: () => void;
}

export function FoundGoods({ goods, onPress, onEnterShop }: FoundGoodsProps) {
  const { productTitle, priceText, previewImg, shopName } = goods;
  // The label stands in for the card's texts in a screen reader, so the price and shop name are
  // given again in the hint.
  return (
    <View>
      <PressArea
        accessibilityHint={joinSpoken(priceText, shopName)}
        aria-label={`查看${productTitle}`}
        onPress={onPress}
        style={styles.card}
      >
        <CoverPicture
          address={resolveImageUrl(previewImg)}
          placeholder={<Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={28} />}
          style={styles.picture}
          transition={160}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {productTitle}
          </Text>
          <Text numberOfLines={1} style={styles.price}>
            {priceText}
          </Text>
          <Text numberOfLines={1} style={styles.shop}>
            {shopName}
          </Text>
        </View>
      </PressArea>
      {/* Beside the card's button, not in it, since no button may hold another. */}
      <PressArea aria-label={`进店${shopName}`} onPress={onEnterShop} style={styles.enter}>
        <EnterLabel text="进店>>" />
      </PressArea>
    </View>
  );
}

/**
 * Worked out once as the module loads. With a text growth of 1.5 it is 111.
 */
const ENTER_WIDTH = 74 * getTextGrowth();

/**
 * The shop name is pushed to the bottom of the text column, level with the button, and its right
 * margin keeps a long name from running beneath it. The button is wider than that margin by the
 * card's padding, because it is placed from the outer edge while the name ends inside the padding.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
  picture: {
    width: 100,
    height: 100,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  texts: { flex: 1 },
  title: { ...pageText.label, fontWeight: '600' },
  price: {
    color: firstLevelTheme.danger,
    fontSize: typography.title,
    fontWeight: '700',
    lineHeight: 24,
  },
  shop: { ...pageText.caption, marginTop: 'auto', marginRight: ENTER_WIDTH, lineHeight: 32 },
  // Reaches beyond what shows of it, to the card's corner.
  enter: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: ENTER_WIDTH + spacing.sm,
    paddingTop: spacing.xs,
    paddingRight: spacing.sm,
    paddingBottom: spacing.sm,
    alignItems: 'flex-end',
  },
});
