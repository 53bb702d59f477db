/*
 * Lists what was ordered in a course order: the shop, the product with its unit price and
 * quantity, the buyer's remark and the total. It only reads the `detail` it is given and keeps no
 * state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { growLines } from '@/platform/text-growth';
import type { MallOrderDetail } from '@/services/api/mall-order';
import { commerce } from '@/ui/commerce';
import { CoverPicture } from '@/ui/cover-picture';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { formatCourseAmount } from './school-order';

/** The course as it was ordered. */
export function ProductCard({ detail }: { detail: MallOrderDetail }) {
  // Picture, title, unit price and quantity come from the product, while shop name, remark and
  // total belong to the order.
  const { product } = detail;
  // The total is the order's `payAmount`, not price times quantity, so the two may differ. A
  // remark of nothing but spaces is trimmed to an empty string and shows 无备注, like a missing one.
  return (
    <OrderSection style={styles.card} title="商品信息">
      <Text style={styles.shop}>{detail.shopName}</Text>
      <View style={styles.product}>
        <CoverPicture address={resolveImageUrl(product.productImage)} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text numberOfLines={growLines(2)} style={styles.title}>
              {product.productTitle}
            </Text>
            <Text style={styles.price}>{formatCourseAmount(product.unitPrice)}</Text>
          </View>
          <Text style={styles.quantity}>x{product.quantity}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <Text style={pageText.caption}>备注</Text>
        <Text style={styles.value}>{detail.remark?.trim() || '无备注'}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.totalLabel}>合计</Text>
        <Text style={[styles.value, styles.total]}>{formatCourseAmount(detail.payAmount)}</Text>
      </View>
    </OrderSection>
  );
}

/**
 * Also sets the least height of the row: the texts stretch to it, and the space between them puts
 * the quantity at the bottom beside a short title.
 */
const PICTURE_SIZE = 82;

/**
 * `value` serves both the remark and the total. `total` comes after it in the style list, so its
 * larger size wins.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  shop: { ...pageText.footnote, color: commerce.textSecondary, fontWeight: '600' },
  product: { flexDirection: 'row', gap: spacing.sm },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: radii.sm,
    backgroundColor: commerce.surfaceMuted,
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: spacing.xxs },
  head: { flexDirection: 'row', gap: spacing.xs },
  title: { ...pageText.label, flex: 1 },
  price: { ...pageText.label, fontWeight: '600' },
  quantity: {
    ...pageText.footnote,
    alignSelf: 'flex-end',
    paddingHorizontal: spacing.xs,
    borderRadius: radii.xs,
    backgroundColor: commerce.surfaceMuted,
  },
  row: { flexDirection: 'row', gap: spacing.md },
  value: { ...pageText.caption, flex: 1, color: commerce.text, textAlign: 'right' },
  totalLabel: { ...pageText.label, fontWeight: '600' },
  total: { fontSize: 17, fontWeight: '700' },
});
