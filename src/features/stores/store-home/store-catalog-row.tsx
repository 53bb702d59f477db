/*
 * Draws one item of a shop's catalog as a pressable row with picture, title, price and stock.
 * Missing values are replaced before drawing, and the same price and stock texts are then both
 * shown and spoken. A press hands the whole item back, so the parent picks the page to open.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Package from 'lucide-react-native/icons/package';
import { StyleSheet, Text, View } from 'react-native';
import { ITEM_KINDS, isStoreItemType } from '@/features/stores/item-kinds';
import { growLines } from '@/platform/text-growth';
import type { StoreCatalogItem } from '@/services/api/store';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, radii, spacing } from '@/ui/theme';
import { storeTheme } from './store-theme';

/**
 * A least height, not a fixed one: larger text can make a row taller, so a layout that counts on
 * exactly 92 would drift.
 */
export const ROW_HEIGHT = 92;

/**
 * An id alone may occur in two kinds: `repair_1` and `spare_part_1` stay apart.
 */
export const toRowKey = ({ itemType, itemId }: StoreCatalogItem) => `${itemType}_${itemId}`;

interface StoreCatalogRowProps {
  item: StoreCatalogItem;
  onPress: (item: StoreCatalogItem) => void;
}

export function StoreCatalogRow({ item, onPress }: StoreCatalogRowProps) {
  const { itemType, previewImg, productTitle, subtitle } = item;
  // An empty or missing price text reads as open to negotiation, so the price is never blank.
  const price = item.priceText || '面议';
  // A stock of 3 gives '库存 3'. Both 0 and a missing number give '暂时缺货', since `undefined > 0` is
  // false.
  const stock = item.stock > 0 ? `库存 ${item.stock}` : '暂时缺货';
  // The check has to come before the lookup: a kind that the table lacks would have no entry to
  // read an icon from, and gets the parcel instead.
  const icon = isStoreItemType(itemType) ? ITEM_KINDS[itemType].icon : Package;
  // The label names the item, and the hint carries the subtitle, price and stock, which the label
  // alone would leave unspoken.
  return (
    <PressArea
      accessibilityHint={joinSpoken(subtitle, price, stock)}
      aria-label={`查看${productTitle}详情`}
      onPress={() => onPress(item)}
      pressedColor={storeTheme.pressed}
      style={styles.row}
    >
      <CoverPicture
        address={resolveImageUrl(previewImg)}
        label={`${productTitle}商品图片`}
        placeholder={<Icon color={storeTheme.tertiary} icon={icon} />}
        style={styles.picture}
        transition={160}
      />
      <View style={styles.texts}>
        <Text numberOfLines={growLines(2)} style={styles.title}>
          {productTitle}
        </Text>
        {subtitle !== '' && (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        )}
        <View style={styles.offer}>
          <Text numberOfLines={1} style={styles.price}>
            {price}
          </Text>
          <Text style={styles.stock}>{stock}</Text>
        </View>
      </View>
      <Icon color={storeTheme.tertiary} icon={ChevronRight} size={16} />
    </PressArea>
  );
}

/**
 * In the offer line only the price may shrink, so a long one is cut while the stock stays whole.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: storeTheme.divider,
    backgroundColor: storeTheme.surface,
  },
  picture: {
    width: 68,
    height: 68,
    borderRadius: radii.sm,
    backgroundColor: storeTheme.placeholder,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...pageText.label, fontWeight: '600' },
  subtitle: pageText.footnote,
  offer: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  price: { ...pageText.label, flexShrink: 1, color: storeTheme.accent, fontWeight: '700' },
  stock: pageText.footnote,
});
