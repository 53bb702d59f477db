import { formatCustomSpecs, formatFullAddress } from '@/features/order-fulfilment/order-formatters';
import { pickPilotPrimaryActionType } from '@/features/order-fulfilment/order-rows/pilot-order-list';
import type { OrderListItem } from '@/services/api/drone-order';
import type { PendingOrderItem } from '@/services/api/open-order';
import { formatAmountYuan, formatTime } from '@/ui/formats';

/** What a pilot's task card shows. */
export interface PilotHomeTask {
  id: string;
  orderId: string;
  title: string;
  /** "new" can be taken by any pilot; the others are the pilot's own, before and during the work. */
  status: 'new' | 'pending' | 'working';
  quantity: string;
  price: string;
  dateRange: string;
  /** Only the list of open orders tells where, and of whom. */
  region?: string;
  phone?: string;
  userId?: string;
  /** Of orders in work: both buttons, or waiting for the payment. */
  btnVariant?: 'double' | 'waiting';
}

export function mapPendingOrderToHomeTask(item: PendingOrderItem): PilotHomeTask {
  return {
    ...mapWhatIsOrdered(item),
    status: 'new',
    dateRange: formatPendingCreatedAt(item.createdAt),
    region: formatPendingOrderRegion(item),
    phone: item.phone,
    userId: item.userId,
  };
}

export function mapPilotOrderToHomeTask(
  order: OrderListItem,
  status: 'pending' | 'working',
): PilotHomeTask {
  return {
    ...mapWhatIsOrdered(order),
    status,
    dateRange: '',
    btnVariant: status === 'working' ? pickButtons(order) : undefined,
  };
}

function mapWhatIsOrdered(order: PendingOrderItem | OrderListItem) {
  const { orderId, itemName, customSpecsSnap, amount } = order;
  const specs = formatSpecs(customSpecsSnap);
  return {
    id: orderId,
    orderId,
    title: itemName?.trim() || '服务项目',
    quantity: specs && `规格：${specs}`,
    price: formatAmountYuan(amount),
  };
}

/** One text stays as it was stored. */
function formatSpecs(specs: unknown): string {
  if (typeof specs === 'string') return specs.trim();
  const { primary, meta } = formatCustomSpecs(specs);
  return [primary, meta].filter(Boolean).join('丨');
}

function pickButtons({ actionType, status }: OrderListItem): PilotHomeTask['btnVariant'] {
  if (pickPilotPrimaryActionType(actionType) === 'submit') return 'double';
  return status?.toLowerCase() === 'work_completed' ? 'waiting' : undefined;
}

type Region = Pick<PendingOrderItem, 'provinceName' | 'cityName' | 'districtName'>;

export function formatPendingOrderRegion({ provinceName, cityName, districtName }: Region): string {
  return formatFullAddress({ provinceName, cityName, districtName });
}

/** To the minute. What is no time stays as it came. */
export function formatPendingCreatedAt(text: string | undefined): string {
  if (!text) return '';
  // Not every engine reads the server's blank between day and time.
  const time = Date.parse(text.trim().replace(' ', 'T'));
  return Number.isNaN(time) ? text : formatTime(time);
}
