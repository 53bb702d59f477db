/*
 * Sends the user's calls for orders and services, and turns the answers that matter into records
 * with the readers of `./records`. Calls that change an order go through `changeOrder`, which
 * marks the request with `changes: 'orders'`; calls that only read use `userRequest` directly and
 * carry no such mark. A new call that alters an order belongs on the first path.
 */
import { ApiError, type RequestOptions, userRequest } from '@/core/http';
import { recordOf, toText } from '../fields';
import { type PageResult, toPageResult } from '../paging';
import {
  type CreateOrderParams,
  type DroneOrderDetail,
  type OrderListItem,
  readOrderDetail,
  toOrderListPage,
  toServiceCatalogue,
  toServiceItemAnswer,
} from './records';

const toCreatedOrder = recordOf({ orderId: toText });

export async function createOrder(data: CreateOrderParams) {
  const answer = await changeOrder('order/user/create', data);
  // An answer that is no record reads as one with an empty `orderId`, so the check below catches
  // null and plain texts too.
  const order = toCreatedOrder(answer);
  // Whoever can't open the order must not believe that all went well.
  if (!order.orderId) throw new ApiError(0, '下单返回数据异常', answer);
  return order;
}

export async function fetchServiceItems() {
  const answer = await userRequest('/api/v1/service/item', { method: 'POST' });
  return toServiceCatalogue(answer);
}

export async function fetchServiceItemDetail(id: string) {
  const answer = await userRequest('/api/v1/service/item/detail', { method: 'POST', data: { id } });
  return toServiceItemAnswer(answer);
}

export async function fetchUserOrderDetail(
  data: { orderId: string },
  { showLoading = false }: Pick<RequestOptions, 'showLoading'> = {},
): Promise<DroneOrderDetail> {
  const answer = await userRequest('/api/v1/droneOrder/order/user/detail', {
    method: 'POST',
    data,
    showLoading,
    loadingText: '加载订单...',
  });
  // Throws '加载订单失败' for an answer that is no order, so callers don't get an empty record.
  return readOrderDetail(answer);
}

/** What an order list asks for. */
export interface OrderListQuery {
  /** A status, or "all". */
  status: string;
  /** From 1. */
  pageNum: number;
  pageSize: number;
}

export async function fetchUserOrderList(data: OrderListQuery) {
  const answer = await userRequest('/api/v1/droneOrder/order/user/list', { method: 'POST', data });
  return toOrderListPage(answer);
}

export async function fetchUserOrderListPage(
  status: string,
  pageNum: number,
  pageSize: number,
): Promise<PageResult<OrderListItem>> {
  // The page number and size asked of the server must also be the ones given to `toPageResult`.
  return toPageResult(await fetchUserOrderList({ status, pageNum, pageSize }), pageNum, pageSize);
}

export async function cancelUserOrder(data: { orderId: string }): Promise<void> {
  await changeOrder('order/user/cancel', data);
}

/** The user's answer to a bill. */
export async function reviewUserStage(data: {
  stageId: string;
  action: 'confirm' | 'reject';
}): Promise<void> {
  await changeOrder('stage/user/review', data);
}

interface OrderEvaluation {
  orderId: string;
  rating: number;
  content?: string;
  /** Object keys of pictures. */
  images?: string[];
  anonymous: boolean;
}

/**
 * `anonymous` is split off so that it isn't sent beside its numeric form: rating 5 with
 * `anonymous: true` goes out as rating 5 with `isAnonymous: 1`.
 */
export async function submitUserOrderEvaluation({
  anonymous,
  ...evaluation
}: OrderEvaluation): Promise<void> {
  await changeOrder('order/submitEvaluation', { ...evaluation, isAnonymous: anonymous ? 1 : 0 });
}

/**
 * Being a const, it exists only once the module has loaded; the functions above may use it because
 * they run later.
 */
const changeOrder = (path: string, data: object) =>
  userRequest(`/api/v1/droneOrder/${path}`, { method: 'POST', data, changes: 'orders' });
