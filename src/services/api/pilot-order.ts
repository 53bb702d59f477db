import { pilotRequest, type RequestOptions } from '@/core/http';
import {
  type DroneOrderDetail,
  type OrderListItem,
  type OrderListQuery,
  readOrderDetail,
  toOrderListPage,
} from './drone-order';
import { type PageResult, toPageResult } from './paging';

/** The orders that the pilot has taken. Calls without a result only tell that they were accepted. */
const PATH = '/api/v1/droneOrder';

const post = (path: string, data: object, options?: Pick<RequestOptions, 'showLoading'>) =>
  pilotRequest(`${PATH}/${path}`, { method: 'POST', data, showLoading: false, ...options });

const change = (path: string, data: object) =>
  pilotRequest(`${PATH}/${path}`, {
    method: 'POST',
    data,
    showLoading: false,
    changes: 'orders',
  });

export async function fetchPilotOrderDetail(data: { orderId: string }): Promise<DroneOrderDetail> {
  return readOrderDetail(await post('order/pilot/detail', data));
}

export async function startPilotWork(data: { orderId: string }): Promise<void> {
  await change('order/pilot/startWork', data);
}

export async function endPilotWork(data: { orderId: string }): Promise<void> {
  await change('order/pilot/finishWork', data);
}

/** Takes the object key of the signature's picture. */
export async function signPilotContract(data: {
  orderId: string;
  pilotSignature: string;
}): Promise<void> {
  await change('order/pilot/sign', data);
}

interface StageBody {
  /** Fen. */
  amount: number;
  /** Left out when there is nothing to say. */
  workLog?: string;
}

/** Sends the user a bill for a stage of the work. */
export async function submitPilotStage(data: StageBody & { orderId: string }): Promise<void> {
  await change('stage/pilot/submit', data);
}

export async function updatePilotStage(data: StageBody & { stageId: string }): Promise<void> {
  await change('stage/pilot/update', data);
}

export async function deletePilotStage(data: { stageId: string }): Promise<void> {
  await change('stage/pilot/delete', data);
}

/** With the loading overlay, unless `showLoading` is false. */
export async function fetchPilotOrderList(
  data: OrderListQuery,
  { showLoading }: { showLoading?: boolean | null } = {},
) {
  return toOrderListPage(
    await post('order/pilot/list', data, { showLoading: showLoading ?? true }),
  );
}

export async function fetchPilotOrderListPage(
  status: string,
  pageNum: number,
  pageSize: number,
  silent = false,
): Promise<PageResult<OrderListItem>> {
  const query = { status, pageNum, pageSize };
  const page = await fetchPilotOrderList(query, { showLoading: !silent });
  return toPageResult(page, pageNum, pageSize);
}
