import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import { StyleSheet, Text } from 'react-native';
import { PurchaseCard } from '@/features/mall-orders/order-card/purchase-card';
import { CountdownText } from '@/features/mall-orders/order-page/countdown-text';
import {
  getOrderActionKeys,
  isMallOrderAction,
  MALL_ORDER_ACTIONS,
  ORDER_STATUS,
  STATUS_LABEL,
} from '@/features/mall-orders/order-status';
import type { MallOrderAction, MallOrderItem } from '@/services/api/mall-order';
import { formatAmountYuan } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface MallOrderCardProps {
  item: MallOrderItem;
  onPress: (item: MallOrderItem) => void;
  onAction: (item: MallOrderItem, key: MallOrderAction) => void;
  onShopPress?: (merchantId: string) => void;
}

export function MallOrderCard({ item, onPress, onAction, onShopPress }: MallOrderCardProps) {
  const { merchantId, payAmount, payExpireAt, product, status, statusText } = item;
  return (
    <PurchaseCard
      actions={getOrderActionKeys(item)
        .filter(isMallOrderAction)
        .map((key) => ({
          label: MALL_ORDER_ACTIONS[key].label,
          outlined: OUTLINED.includes(key),
          onPress: () => onAction(item, key),
        }))}
      note={
        status === ORDER_STATUS.PENDING_PAYMENT &&
        payExpireAt && (
          <Text style={styles.timeLeft}>
            支付剩余 <CountdownText deadline={payExpireAt} />
          </Text>
        )
      }
      onPress={() => onPress(item)}
      onShopPress={onShopPress && (() => onShopPress(merchantId))}
      orderId={item.orderId}
      paid={formatAmountYuan(payAmount)}
      price={formatAmountYuan(product.unitPrice)}
      productImage={product.productImage}
      productTitle={product.productTitle}
      quantity={product.quantity}
      shopAvatar={item.shopAvatar}
      shopIcon={ShoppingBag}
      shopName={item.shopName}
      status={{
        label: statusText || STATUS_LABEL[status] || '未知状态',
        color: STATUS_COLORS[status] ?? firstLevelTheme.textTertiary,
      }}
    />
  );
}

/** What nobody should press in passing. */
const OUTLINED: MallOrderAction[] = ['cancel', 'applyRefund', 'applyAfterSale'];

const STATUS_COLORS: Partial<Record<number, string>> = {
  10: firstLevelTheme.danger,
  20: firstLevelTheme.accent,
  30: firstLevelTheme.info,
  40: firstLevelTheme.success,
  60: firstLevelTheme.accent,
};

const styles = StyleSheet.create({
  timeLeft: {
    ...pageText.footnote,
    color: firstLevelTheme.danger,
    fontVariant: ['tabular-nums'],
  },
});
