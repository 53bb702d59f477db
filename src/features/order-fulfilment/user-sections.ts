import { during, isOrderClosed, type OrderUiStatus } from './order-status';

/** Which sections the user sees of an order. */
export const shouldShowPilot = during('accepted', 'working', 'work_done', 'finished');
export const shouldShowJobCode = during('pending');
export const shouldShowServicePrice = during('pending', 'accepted', 'working');
export const shouldShowBill = during('working', 'work_done', 'finished');
export const shouldShowConditions = during('pending', 'accepted', 'working');
export const shouldShowOrderInfo = during('pending', 'accepted', 'working', 'timeout', 'cancelled');
export const shouldShowAcceptTime = during(
  'pending',
  'accepted',
  'working',
  'work_done',
  'finished',
);

const mayShowContract = during('accepted', 'working');

export function shouldShowContract(uiStatus: OrderUiStatus, contractUrl?: string): boolean {
  return mayShowContract(uiStatus) && Boolean(contractUrl);
}

/** While nobody works on the order, the section also shows that there are no pictures. */
export function shouldShowWorkScene(uiStatus: OrderUiStatus, sceneImageCount: number): boolean {
  return uiStatus === 'pending' || isOrderClosed(uiStatus) || sceneImageCount > 0;
}
