import type { MallOrderAction, MallOrderItem } from '@/services/api/mall-order';

/** By the codes of `MALL_ORDER_STATUS`; the server may send others. */
type ByStatus<Value> = Partial<Record<number, Value>>;

export const STATUS_LABEL: ByStatus<string> = {
  10: '待付款',
  20: '待履约',
  30: '已发货',
  40: '交易成功',
  50: '交易取消',
  60: '售后中',
};

export const STATUS_HINT: ByStatus<string> = {
  10: '超过支付时间，系统将自动取消',
  20: '等待商家履约',
  30: '包裹正在运输中',
  50: '超时未支付或主动取消',
  60: '处理中请耐心等待',
};

export const ACTION_LABEL: Record<MallOrderAction, string> = {
  cancel: '取消订单',
  pay: '去支付',
  confirmReceive: '确认收货',
  applyRefund: '申请退款',
  applyAfterSale: '申请售后',
  platformIntervene: '申请平台介入',
  reorder: '再次购买',
  viewVoucher: '查看券码',
};

const DEFAULT_ACTIONS: ByStatus<MallOrderAction[]> = {
  10: ['cancel', 'pay'],
  20: ['applyRefund'],
  30: ['confirmReceive', 'applyAfterSale'],
  40: ['applyAfterSale', 'reorder'],
  50: ['reorder'],
  60: ['platformIntervene'],
};

const getDefaultActionsByStatus = (status: number) => DEFAULT_ACTIONS[status] ?? [];

/** What the server offers, as far as the app knows it, and where it offers nothing what is usual. */
export function getOrderActions({
  actions,
  status,
}: Pick<MallOrderItem, 'actions' | 'status'>): MallOrderAction[] {
  if (actions.length === 0) return getDefaultActionsByStatus(status);
  return actions.filter((key): key is MallOrderAction => Object.hasOwn(ACTION_LABEL, key));
}
