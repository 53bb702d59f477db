/*
 * Shows the goods of the order with the two things a buyer can set about them: the quantity and a
 * remark. The product comes from the preview, while title, shop name, quantity and stock limit
 * come from the form. Both inputs are controlled: a change goes to the form's handler and comes
 * back as the new value.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { OrderSection } from '@/features/mall-orders/order-page/order-section';
import { growLines } from '@/platform/text-growth';
import type { MallOrderProduct } from '@/services/api/mall-order';
import { CoverPicture } from '@/ui/cover-picture';
import { FieldLabel } from '@/ui/form/field-label';
import { Stepper } from '@/ui/form/stepper';
import { TextField } from '@/ui/form/text-field';
import { formatPrice } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import type { OrderForm } from './use-order-form';

/**
 * Used for both the field's limit and the counter above it, so the two can't drift apart. The
 * counter uses the string's length, in which most emoji count as two.
 */
const MAX_REMARK_LENGTH = 500;

/** What is bought, and how much of it. */
export function GoodsCard({ form, product }: { form: OrderForm; product: MallOrderProduct }) {
  // The stepper runs from 1 to maxStock. The stock line prefers the product's own number and takes
  // maxStock only if that is null or undefined, so a stock of 0 is shown as 0.
  const { quantity, maxStock, remark } = form;
  // A text given with the product wins over the formatted unit price, and an empty one counts as
  // none. The currency sign is put before it only if it starts with a digit: "10.00" becomes
  // "¥10.00", while "¥10.00" or a text in words stays as it is.
  const priceText = product.priceText || formatPrice(product.unitPrice);
  return (
    <OrderSection style={styles.card}>
      <View style={styles.shop}>
        <Icon color={firstLevelTheme.textSecondary} icon={Store} size={18} />
        <Text numberOfLines={1} style={styles.shopName}>
          {form.shopName}
        </Text>
      </View>
      <View style={styles.product}>
        <CoverPicture
          address={resolveImageUrl(product.productImage)}
          placeholder={<Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={28} />}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={growLines(2)} style={pageText.body}>
            {form.productTitle}
          </Text>
          <View style={styles.offer}>
            <Text style={styles.price}>
              {/^\d/.test(priceText) && '¥'}
              <Text>{priceText}</Text>
            </Text>
            <Text style={pageText.caption}>{`库存 ${product.stock ?? maxStock}`}</Text>
          </View>
        </View>
      </View>
      <View style={styles.quantity}>
        <Text style={styles.label}>购买数量</Text>
        <View style={styles.stepper}>
          <Stepper
            label="数量"
            max={maxStock}
            min={1}
            onChange={form.handleQuantityChange}
            value={quantity}
          />
        </View>
      </View>
      <View style={styles.remark}>
        <View style={styles.remarkHead}>
          <FieldLabel title="订单备注" />
          <Text style={pageText.footnote}>{`${remark.length}/${MAX_REMARK_LENGTH}`}</Text>
        </View>
        <TextField
          label="订单备注"
          maxLength={MAX_REMARK_LENGTH}
          multiline
          onChangeText={form.setRemark}
          placeholder="选填，建议先与商家确认特殊需求"
          style={styles.remarkField}
          value={remark}
        />
      </View>
    </OrderSection>
  );
}

/**
 * The offer row may wrap, so a long price and the stock end up on two lines instead of squeezing
 * each other. Fixed-width digits keep the price from shifting when its numbers change.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.sm, padding: layout.cardPadding },
  shop: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  shopName: { ...pageText.label, flex: 1, fontWeight: '600' },
  product: { flexDirection: 'row', gap: spacing.sm },
  picture: {
    width: 88,
    height: 88,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  texts: { flex: 1, justifyContent: 'space-between', gap: spacing.xs },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: spacing.xs,
  },
  price: {
    color: firstLevelTheme.danger,
    fontSize: 18,
    fontWeight: '700',
    lineHeight: 24,
    fontVariant: ['tabular-nums'],
  },
  quantity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  stepper: { borderRadius: radii.sm, backgroundColor: firstLevelTheme.surfaceMuted },
  label: { ...pageText.label, fontWeight: '600' },
  remark: { gap: spacing.xs },
  remarkHead: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remarkField: { minHeight: 88 },
});
