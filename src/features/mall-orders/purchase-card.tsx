/*
 * Draws one order as a card: shop and status on top, then the product, then the amount paid, with
 * the caller's actions handed to `OrderCard`. The caller supplies what differs between kinds of
 * orders, such as the format of amounts, the shop icon and the status colour. Whether
 * `onShopPress` is given decides the structure: the head then stands above the pressable part with
 * a button of its own, and otherwise it is part of the one button that opens the order. The spoken
 * hint follows the same choice.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ImageIcon from 'lucide-react-native/icons/image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import type { MallOrderItem } from '@/services/api/mall-order';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon, type IconProps } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { OrderCard, type OrderCardProps } from '@/ui/order-page/order-card';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

interface PurchaseCardProps extends Pick<OrderCardProps, 'actions'> {
  order: MallOrderItem;
  /** Takes fen. */
  formatAmount: (amount: number) => string;
  /** In place of a missing avatar. */
  shopIcon: IconProps['icon'];
  /** Makes the shop a button of its own. */
  onShopPress?: () => void;
  /**
   * Label and colour come ready from the caller; the card doesn't interpret `order.status`.
   */
  status: { label: string; color: string };
  /** Stands before what is paid. */
  note?: ReactNode;
  /** The note for screen readers, which hear the card as a whole. */
  spokenNote?: string;
  /**
   * Opens the order. It covers everything but the actions and, if the shop is a button, the head.
   */
  onPress: () => void;
}

/** An order of the mall among others, whatever was bought. */
export function PurchaseCard({
  actions,
  order,
  formatAmount,
  shopIcon,
  onShopPress,
  status,
  note,
  spokenNote,
  onPress,
}: PurchaseCardProps) {
  const { shopName, product } = order;
  // The price of a single piece. It is shown next to the quantity and not multiplied: 1600 fen
  // bought twice shows the price of 1600 and ×2.
  const price = formatAmount(product.unitPrice);
  // Taken from the order as it is, not worked out from price and quantity.
  const paid = formatAmount(order.payAmount);
  // Built once and wrapped below either in a button or in a plain view, so that the shop looks the
  // same in both.
  const shop = (
    <>
      <CoverPicture
        address={resolveImageUrl(order.shopAvatar)}
        placeholder={<Icon color={firstLevelTheme.textTertiary} icon={shopIcon} size={14} />}
        style={styles.avatar}
        transition={120}
      />
      <Text numberOfLines={1} style={styles.shopName}>
        {shopName}
      </Text>
      <Icon color={firstLevelTheme.textTertiary} icon={ChevronRight} size={16} />
    </>
  );
  // The status stays outside the shop's button, so pressing it doesn't open the shop.
  const head = (
    <View style={styles.head}>
      {onShopPress ? (
        <PressArea
          aria-label={`查看店铺${shopName}`}
          hitSlop={10}
          onPress={onShopPress}
          style={styles.shop}
        >
          {shop}
        </PressArea>
      ) : (
        <View style={styles.shop}>{shop}</View>
      )}
      <Text style={[styles.status, { color: status.color }]}>{status.label}</Text>
    </View>
  );
  // Inside the order's button the shop and status are heard only through its hint, so they are
  // added there. With a shop button the head is outside and is read by itself; adding it here
  // would have it read twice.
  const headHint = onShopPress ? '' : joinSpoken(shopName, status.label);

  // The two conditions on `head` exclude each other, so it is drawn exactly once. It must not move
  // into the lower `PressArea` while it holds a button, or one button would lie inside another.
  return (
    <OrderCard actions={actions}>
      {onShopPress && head}
      <PressArea
        accessibilityHint={joinSpoken(
          headHint,
          product.productTitle,
          `${price} × ${product.quantity}`,
          `实付款${paid}`,
          spokenNote,
        )}
        aria-label={`查看订单${order.orderId}`}
        onPress={onPress}
        pressedOpacity={0.68}
      >
        {!onShopPress && head}
        <View style={styles.product}>
          <CoverPicture
            address={resolveImageUrl(product.productImage)}
            placeholder={<Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={24} />}
            style={styles.picture}
            transition={140}
          />
          <View style={styles.texts}>
            <Text numberOfLines={growLines(2)} style={styles.title}>
              {product.productTitle}
            </Text>
            <View style={styles.offer}>
              <Text style={styles.price}>{price}</Text>
              <Text style={pageText.footnote}>×{product.quantity}</Text>
            </View>
          </View>
        </View>
        <View style={styles.sum}>
          <View style={styles.note}>{note}</View>
          <View style={styles.due}>
            <Text style={pageText.footnote}>实付款</Text>
            <Text style={styles.paid}>{paid}</Text>
          </View>
        </View>
      </PressArea>
    </OrderCard>
  );
}

/**
 * Half of it is the corner radius, 13 for 26, which makes the avatar a circle. Change the size
 * here and the shape stays.
 */
const AVATAR_SIZE = 26;
const PICTURE_SIZE = 68;

/**
 * The `note` view is drawn even without a note; as it grows, it takes the free width and keeps the
 * amount at the right edge. The automatic left margin of `offer` does the same for the price, also
 * once it has wrapped onto a line of its own.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    marginBottom: spacing.sm,
  },
  shop: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  shopName: { ...pageText.label, flexShrink: 1, fontWeight: '600' },
  status: { flexShrink: 0, fontSize: typography.caption, fontWeight: '600' },
  product: { flexDirection: 'row', gap: spacing.sm },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  // Beside a long price the title would be too narrow to read: the price then stands below it.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.sm },
  title: { ...pageText.label, flexGrow: 1, flexBasis: 96, flexShrink: 1 },
  offer: { alignItems: 'flex-end', gap: 2, marginLeft: 'auto' },
  price: { ...pageText.label, fontWeight: '500' },
  // What is paid stays whole on a narrow phone: the note then stands above it.
  sum: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'flex-end',
    columnGap: spacing.xs,
    marginTop: spacing.sm,
  },
  note: { flexGrow: 1 },
  due: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.xxs },
  paid: { ...pageText.section, fontVariant: ['tabular-nums'] },
});
