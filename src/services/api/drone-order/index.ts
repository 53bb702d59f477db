export {
  cancelUserOrder,
  createOrder,
  fetchServiceItemDetail,
  fetchServiceItems,
  fetchUserOrderDetail,
  fetchUserOrderList,
  fetchUserOrderListPage,
  type OrderListQuery,
  reviewUserStage,
  submitUserOrderEvaluation,
} from './calls';
export {
  type OperationRelatedForm,
  validateCreateOrderParams,
  validateOperationRelatedForm,
} from './checks';
export {
  type CreateOrderParams,
  type CustomSpecSnap,
  type DroneOrderDetail,
  type OrderListItem,
  type OrderPartyInfo,
  type OrderStage,
  readOrderDetail,
  type ServiceCategory,
  type ServiceItemDetail,
  toOrderListPage,
} from './records';
