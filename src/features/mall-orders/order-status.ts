import { MALL_ORDER_STATUS, type MallOrderAction } from '@/services/api/mall-order';
import type { FooterAction } from '@/ui/order-page/footer-bar';

/** The codes of `MALL_ORDER_STATUS`, as the buyer knows them. */
export const ORDER_STATUS = {
  PENDING_PAYMENT: MALL_ORDER_STATUS.PENDING_PAYMENT,
  PENDING_SHIPMENT: MALL_ORDER_STATUS.PENDING_FULFILLMENT,
  SHIPPED: MALL_ORDER_STATUS.PENDING_RECEIVE,
  SUCCESS: MALL_ORDER_STATUS.COMPLETED,
  CANCELLED: MALL_ORDER_STATUS.CANCELLED,
  AFTER_SALE: MALL_ORDER_STATUS.AFTER_SALE,
} as const;

/** By status code; the server may send others. */
type ByStatus<Value> = Partial<Record<number, Value>>;

export const STATUS_LABEL: ByStatus<string> = {
  10: '待付款',
  20: '待履约',
  30: '已发货',
  40: '交易成功',
  50: '交易取消',
  60: '售后中',
};

export const STATUS_HEADER: ByStatus<{ title: string; subtitle?: string }> = {
  10: { title: '支付剩余时间', subtitle: '超过支付时间，系统将自动取消' },
  20: { title: '买家已付款', subtitle: '等待商家履约' },
  30: { title: '卖家已发货', subtitle: '包裹正在运输中' },
  40: { title: '交易成功' },
  50: { title: '交易关闭', subtitle: '超时未支付或主动取消' },
  60: { title: '售后中', subtitle: '处理中请耐心等待' },
};

export const MALL_ORDER_TABS = [
  { key: 'all', label: '全部' },
  { key: 'pending_payment', label: '待付款' },
  { key: 'pending_shipment', label: '待履约' },
  { key: 'shipped', label: '待收货' },
  { key: 'after_sale', label: '售后' },
] as const;

export type MallOrderTabKey = (typeof MALL_ORDER_TABS)[number]['key'];

/** The status codes that a tab shows; none for all. */
export const TAB_FILTER_MAP: Record<MallOrderTabKey, number[]> = {
  all: [],
  pending_payment: [ORDER_STATUS.PENDING_PAYMENT],
  pending_shipment: [ORDER_STATUS.PENDING_SHIPMENT],
  shipped: [ORDER_STATUS.SHIPPED],
  after_sale: [ORDER_STATUS.AFTER_SALE],
};

export interface ActionHandlers {
  onCancel?: () => void;
  onPay?: () => void;
  onConfirmReceipt?: () => void;
  onApplyRefund?: () => void;
  onApplyAfterSale?: () => void;
  onPlatformIntervene?: () => void;
  onReorder?: () => void;
  onViewProgress?: () => void;
}

interface Action extends Pick<FooterAction, 'label' | 'variant'> {
  handler: keyof ActionHandlers;
}

export const MALL_ORDER_ACTIONS: Record<MallOrderAction, Action> = {
  cancel: { label: '取消订单', variant: 'outline', handler: 'onCancel' },
  pay: { label: '去支付', variant: 'solid', handler: 'onPay' },
  confirmReceive: { label: '确认收货', variant: 'solid', handler: 'onConfirmReceipt' },
  applyRefund: { label: '申请退款', variant: 'solid', handler: 'onApplyRefund' },
  applyAfterSale: { label: '申请售后', variant: 'solid', handler: 'onApplyAfterSale' },
  platformIntervene: { label: '申请平台介入', variant: 'solid', handler: 'onPlatformIntervene' },
  reorder: { label: '再次购买', variant: 'solid', handler: 'onReorder' },
  viewVoucher: { label: '查看券码', variant: 'solid', handler: 'onViewProgress' },
};

export const isMallOrderAction = (key: string): key is MallOrderAction =>
  Object.hasOwn(MALL_ORDER_ACTIONS, key);

const DEFAULT_ACTIONS: ByStatus<MallOrderAction[]> = {
  10: ['cancel', 'pay'],
  20: ['applyRefund'],
  30: ['confirmReceive', 'applyAfterSale'],
  40: ['applyAfterSale', 'reorder'],
  50: ['reorder'],
  60: ['platformIntervene'],
};

export const getDefaultActionsByStatus = (status: number): MallOrderAction[] => [
  ...(DEFAULT_ACTIONS[status] ?? []),
];

/** What the server offers, else what the status does. The server may know more than the app. */
export const getOrderActionKeys = ({ actions, status }: { actions: string[]; status: number }) =>
  actions.length > 0 ? actions : getDefaultActionsByStatus(status);

/** The buttons of those actions that have a handler. */
export const getMallDetailFooterActions = (keys: string[], handlers: ActionHandlers) =>
  keys.filter(isMallOrderAction).flatMap((key): FooterAction[] => {
    const { handler, label, variant } = MALL_ORDER_ACTIONS[key];
    const onPress = handlers[handler];
    return onPress ? [{ label, variant, onPress }] : [];
  });

export const shouldShowMallLogistics = ({ status }: { status: number }) =>
  status === ORDER_STATUS.SHIPPED || status === ORDER_STATUS.SUCCESS;
