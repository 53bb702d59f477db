/*
 * Fits an order of the shopping list into the shared PurchaseCard, choosing its buttons, status
 * label, colour and time left. It holds no state and does nothing itself: presses go back to the
 * list together with the item, which lets one set of handlers serve all cards.
 */
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import { StyleSheet, Text } from 'react-native';
import { CountdownText } from '@/features/mall-orders/countdown-text';
import { ACTION_LABEL, getOrderActions, STATUS_LABEL } from '@/features/mall-orders/order-status';
import { PurchaseCard } from '@/features/mall-orders/purchase-card';
import {
  MALL_ORDER_STATUS,
  type MallOrderAction,
  type MallOrderItem,
} from '@/services/api/mall-order';
import { formatAmountYuan } from '@/ui/formats';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface MallOrderCardProps {
  item: MallOrderItem;
  onPress: (item: MallOrderItem) => void;
  onAction: (item: MallOrderItem, action: MallOrderAction) => void;
  onShopPress: (item: MallOrderItem) => void;
}

export function MallOrderCard({ item, onPress, onAction, onShopPress }: MallOrderCardProps) {
  const { status, statusText } = item;
  // False or empty unless the order is to be paid and has a deadline; the visible and the spoken
  // note then both stay away. The spoken one names the fixed deadline instead of a countdown that
  // changes all the time.
  const payExpireAt = status === MALL_ORDER_STATUS.PENDING_PAYMENT && item.payExpireAt;
  return (
    <PurchaseCard
      actions={getOrderActions(item).map((action) => ({
        label: ACTION_LABEL[action],
        outlined: OUTLINED.includes(action),
        onPress: () => onAction(item, action),
      }))}
      formatAmount={formatAmountYuan}
      note={
        payExpireAt && (
          <Text style={styles.timeLeft}>
            支付剩余 <CountdownText deadline={payExpireAt} />
          </Text>
        )
      }
      onPress={() => onPress(item)}
      onShopPress={() => onShopPress(item)}
      order={item}
      shopIcon={ShoppingBag}
      spokenNote={payExpireAt ? `支付截止时间${payExpireAt}` : undefined}
      status={{
        label: statusText || STATUS_LABEL[status] || '未知状态',
        color: STATUS_COLORS[status] ?? firstLevelTheme.textTertiary,
      }}
    />
  );
}

/** What nobody should press in passing. */
const OUTLINED: MallOrderAction[] = ['cancel', 'applyRefund', 'applyAfterSale'];

/**
 * Keyed by status code. One that isn't listed gets the tertiary text colour: 50, a cancelled
 * order, as well as an unknown 70, which then also reads 未知状态.
 */
const STATUS_COLORS: Partial<Record<number, string>> = {
  10: firstLevelTheme.danger,
  20: firstLevelTheme.accent,
  30: firstLevelTheme.info,
  40: firstLevelTheme.success,
  60: firstLevelTheme.accent,
};

/**
 * Digits of equal width keep the line from shifting as the countdown runs.
 */
const styles = StyleSheet.create({
  timeLeft: {
    ...pageText.footnote,
    color: firstLevelTheme.danger,
    fontVariant: ['tabular-nums'],
  },
});
