export {
  cancelUserOrder,
  createOrder,
  fetchServiceItemDetail,
  fetchServiceItems,
  fetchUserOrderDetail,
  reviewUserStage,
  submitUserOrderEvaluation,
} from './calls';
export {
  type OperationRelatedForm,
  validateCreateOrderParams,
  validateOperationRelatedForm,
} from './checks';
export type {
  CreateOrderParams,
  CustomSpecSnap,
  DroneOrderDetail,
  OrderPartyInfo,
  OrderStage,
  ServiceCategory,
  ServiceItemDetail,
} from './records';
