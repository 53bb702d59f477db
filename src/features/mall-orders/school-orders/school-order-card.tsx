import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import { PurchaseCard } from '@/features/mall-orders/order-card/purchase-card';
import { firstLevelTheme } from '@/ui/theme';
import { SCHOOL_STATUS_LABEL, type SchoolOrderItem, type SchoolOrderStatus } from './school-order';

interface SchoolOrderCardProps {
  item: SchoolOrderItem;
  onPress: (item: SchoolOrderItem) => void;
  onAction: (item: SchoolOrderItem, key: SchoolOrderAction) => void;
}

export function SchoolOrderCard({ item, onPress, onAction }: SchoolOrderCardProps) {
  const { status, statusText } = item;
  return (
    <PurchaseCard
      {...item}
      actions={getActions(status).map(({ key, label, variant }) => ({
        label,
        outlined: variant === 'outline',
        onPress: () => onAction(item, key),
      }))}
      onPress={() => onPress(item)}
      paid={`¥${item.actualPayment}`}
      price={`¥${item.price}`}
      shopIcon={BriefcaseBusiness}
      status={{ label: statusText || SCHOOL_STATUS_LABEL[status], color: COLORS[status] }}
    />
  );
}

const COLORS: Record<SchoolOrderStatus, string> = {
  pending_payment: firstLevelTheme.danger,
  pending_verification: firstLevelTheme.success,
  verified: firstLevelTheme.textTertiary,
  cancelled: firstLevelTheme.textTertiary,
};

export type SchoolOrderAction = 'cancel' | 'pay' | 'refund' | 'view_code' | 'reorder' | 'evaluate';

interface CardButton {
  key: SchoolOrderAction;
  label: string;
  variant: 'outline' | 'solid';
}

const BUTTONS: Record<SchoolOrderStatus, CardButton[]> = {
  pending_payment: [
    { key: 'cancel', label: '取消订单', variant: 'outline' },
    { key: 'pay', label: '去支付', variant: 'solid' },
  ],
  pending_verification: [
    { key: 'refund', label: '申请退款', variant: 'outline' },
    { key: 'view_code', label: '查看券码', variant: 'solid' },
  ],
  verified: [
    { key: 'reorder', label: '再来一单', variant: 'outline' },
    { key: 'evaluate', label: '去评价', variant: 'solid' },
  ],
  cancelled: [{ key: 'reorder', label: '重新下单', variant: 'outline' }],
};

export const getActions = (status: SchoolOrderStatus) => BUTTONS[status];
