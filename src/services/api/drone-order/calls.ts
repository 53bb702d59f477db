import { type RequestOptions, userRequest } from '@/core/http';
import type {
  CreateOrderParams,
  DroneOrderDetail,
  ServiceCategory,
  ServiceItemDetail,
} from './records';

export function createOrder(data: CreateOrderParams): Promise<{ orderId: string }> {
  return userRequest('/api/v1/droneOrder/order/user/create', { method: 'POST', data });
}

export function fetchServiceItems(): Promise<{ list?: ServiceCategory[] }> {
  return userRequest('/api/v1/service/item', { method: 'POST' });
}

export function fetchServiceItemDetail(id: string): Promise<{ item?: ServiceItemDetail }> {
  return userRequest('/api/v1/service/item/detail', { method: 'POST', data: { id } });
}

export function fetchUserOrderDetail(
  data: { orderId: string },
  { showLoading = false }: Pick<RequestOptions, 'showLoading'> = {},
): Promise<DroneOrderDetail> {
  return userRequest('/api/v1/droneOrder/order/user/detail', {
    method: 'POST',
    data,
    showLoading,
    loadingText: '加载订单...',
  });
}

export async function cancelUserOrder(data: { orderId: string }): Promise<void> {
  await userRequest('/api/v1/droneOrder/order/user/cancel', { method: 'POST', data });
}

/** The user's answer to a bill. */
export async function reviewUserStage(data: {
  stageId: string;
  action: 'confirm' | 'reject';
}): Promise<void> {
  await userRequest('/api/v1/droneOrder/stage/user/review', { method: 'POST', data });
}

interface OrderEvaluation {
  orderId: string;
  rating: number;
  content?: string;
  /** Object keys of pictures. */
  images?: string[];
  anonymous: boolean;
}

export async function submitUserOrderEvaluation({
  anonymous,
  ...evaluation
}: OrderEvaluation): Promise<void> {
  await userRequest('/api/v1/droneOrder/order/submitEvaluation', {
    method: 'POST',
    data: { ...evaluation, isAnonymous: anonymous ? 1 : 0 },
  });
}
