import type { DroneOrderDetail } from '@/services/api/drone-order';
import { during, isOrderClosed, normalizeOrderStatus, type OrderUiStatus } from './order-status';

export {
  getContractStatusColor,
  getContractStatusText,
  isOrderClosed,
  normalizeOrderStatus,
} from './order-status';
export { shouldShowAcceptTime, shouldShowBill, shouldShowContract } from './user-sections';

/** Which sections the pilot sees of an order. Those above follow the user's rules. */
export const shouldShowUser = during('pending', 'accepted', 'working', 'work_done', 'finished');
export const shouldShowServicePrice = during('accepted', 'working', 'work_done');
export const shouldShowConditions = during('accepted', 'working');

export function shouldShowOrderInfo(uiStatus: OrderUiStatus): boolean {
  return uiStatus !== 'pending';
}

export function shouldShowWorkScene(uiStatus: OrderUiStatus, sceneImageCount: number): boolean {
  return isOrderClosed(uiStatus) || sceneImageCount > 0;
}

/** The status that the pilot's buttons follow. */
export const getPilotFooterStatus = normalizeOrderStatus;

/** The pilot's and the public record have the user's shape, so all detail cards take them. */
export const toSharedOrderDetail = (pilotDetail: DroneOrderDetail) => pilotDetail;
export const toSharedOrderDetailFromPublic = (publicDetail: DroneOrderDetail) => publicDetail;
