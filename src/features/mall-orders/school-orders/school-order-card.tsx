/*
 * Shows one course order as a purchase card for a list. The status derived from the order picks
 * the buttons, the colour and the label used when the server sends no text. The card carries out
 * nothing itself: it hands the item, and for a button also the action's name, to its parent.
 */
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import { PurchaseCard } from '@/features/mall-orders/purchase-card';
import type { MallOrderItem } from '@/services/api/mall-order';
import { firstLevelTheme } from '@/ui/theme';
import {
  formatCourseAmount,
  mapSchoolOrderStatus,
  SCHOOL_STATUS_LABEL,
  type SchoolOrderStatus,
} from './school-order';

interface SchoolOrderCardProps {
  item: MallOrderItem;
  onPress: (item: MallOrderItem) => void;
  onAction: (item: MallOrderItem, action: Action) => void;
}

export function SchoolOrderCard({ item, onPress, onAction }: SchoolOrderCardProps) {
  // An item with status 20, no voucher, no offered payment and no text about redemption becomes
  // pending_verification, and so gets the refund and voucher buttons.
  const status = mapSchoolOrderStatus(item);
  return (
    <PurchaseCard
      actions={BUTTONS[status].map(([action, label, look]) => ({
        label,
        outlined: look === 'outlined',
        onPress: () => onAction(item, action),
      }))}
      formatAmount={formatCourseAmount}
      onPress={() => onPress(item)}
      order={item}
      shopIcon={BriefcaseBusiness}
      status={{ label: item.statusText || SCHOOL_STATUS_LABEL[status], color: COLORS[status] }}
    />
  );
}

/**
 * The colour follows the derived status even where the label is the server's own text, so the two
 * can come from different fields.
 */
const COLORS: Record<SchoolOrderStatus, string> = {
  pending_payment: firstLevelTheme.danger,
  pending_verification: firstLevelTheme.success,
  verified: firstLevelTheme.textTertiary,
  cancelled: firstLevelTheme.textTertiary,
};

/**
 * These names differ from the detail footer's: a card can lead to the voucher or to a rating, but
 * offers no contact.
 */
type Action = 'cancel' | 'pay' | 'refund' | 'viewVoucher' | 'reorder' | 'evaluate';
type Button = [action: Action, label: string, look: 'outlined' | 'solid'];

const BUTTONS: Record<SchoolOrderStatus, Button[]> = {
  pending_payment: [
    ['cancel', '取消订单', 'outlined'],
    ['pay', '去支付', 'solid'],
  ],
  pending_verification: [
    ['refund', '申请退款', 'outlined'],
    ['viewVoucher', '查看券码', 'solid'],
  ],
  verified: [
    ['reorder', '再来一单', 'outlined'],
    ['evaluate', '去评价', 'solid'],
  ],
  cancelled: [['reorder', '重新下单', 'outlined']],
};
