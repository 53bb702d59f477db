import { pilotRequest, type RequestOptions } from '@/core/http';
import { type DroneOrderDetail, readOrderDetail } from './drone-order';
import { asSent, partial, recordOf, toNumber, toText } from './fields';
import { type PageResult, pageOf, toPageResult } from './paging';

/** An order that any pilot may take. */
const toPendingOrder = recordOf({
  orderId: toText,
  ...partial({
    itemName: toText,
    /** One text. */
    customSpecsSnap: asSent,
    /** Fen. */
    amount: toNumber,
    createdAt: toText,
    provinceName: toText,
    cityName: toText,
    districtName: toText,
    address: toText,
    /** Of whoever placed the order, as is the id. */
    phone: toText,
    userId: toText,
  }),
});

export type PendingOrderItem = ReturnType<typeof toPendingOrder>;

const toPendingOrderPage = pageOf(toPendingOrder);

const post = (path: string, data: object, options?: Pick<RequestOptions, 'changes'>) =>
  pilotRequest(`/api/v1/droneOrder/order/${path}`, {
    method: 'POST',
    data,
    showLoading: false,
    ...options,
  });

export async function fetchPendingOrderList(data: { pageNum: number; pageSize: number }) {
  return toPendingOrderPage(await post('pending/list', data));
}

export async function fetchPendingOrderListPage(
  pageNum: number,
  pageSize: number,
): Promise<PageResult<PendingOrderItem>> {
  const page = await fetchPendingOrderList({ pageNum, pageSize });
  return { ...toPageResult(page, pageNum, pageSize), total: page.total };
}

/** An order as pilots see it before they take it. */
export async function fetchPublicOrderDetail(data: { orderId: string }): Promise<DroneOrderDetail> {
  return readOrderDetail(await post('public/detail', data));
}

export async function grabOrder(data: {
  orderId: string;
  /** The user tells it to the pilot. */
  verificationCode: string;
  /** Object key of the picture. */
  pilotSignature: string;
}): Promise<void> {
  await post('grab', data, { changes: 'orders' });
}
