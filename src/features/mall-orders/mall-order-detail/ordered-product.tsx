/*
 * Shows what was bought: the shop's name above a row of picture, title, unit price and quantity.
 * The price is that of one piece, as sums are left to whoever places this. It needs just the
 * shop's name and the product, so it doesn't depend on the order's status.
 */
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import type { MallOrderDetail } from '@/services/api/mall-order';
import { commerce } from '@/ui/commerce';
import { CoverPicture } from '@/ui/cover-picture';
import { formatAmountYuan } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';

export function OrderedProduct({
  shopName,
  product,
}: Pick<MallOrderDetail, 'shopName' | 'product'>) {
  return (
    <View style={styles.product}>
      <Text style={styles.shop}>{shopName}</Text>
      <View style={styles.row}>
        <CoverPicture address={resolveImageUrl(product.productImage)} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={growLines(2)} style={pageText.label}>
            {product.productTitle}
          </Text>
          <View style={styles.figures}>
            <Text style={styles.price}>{formatAmountYuan(product.unitPrice)}</Text>
            <Text style={pageText.caption}>×{product.quantity}</Text>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The texts take the width left beside the picture, so a long title wraps instead of pushing the
 * row wider. With a short title, space-between keeps price and quantity level with the picture's
 * lower edge.
 */
const styles = StyleSheet.create({
  product: { gap: 10 },
  shop: { ...pageText.footnote, color: commerce.textSecondary, fontWeight: '600' },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 74, height: 74, borderRadius: 4, backgroundColor: commerce.surfaceMuted },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  figures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { ...pageText.label, fontWeight: '600' },
});
