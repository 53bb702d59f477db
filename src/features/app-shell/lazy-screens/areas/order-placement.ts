export { CreateOrderPage } from '@/features/order-placement/create-order/create-order-page';
export { OperationRelatedPage } from '@/features/order-placement/operation-related/operation-related-page';
export { SelectFlyerPage } from '@/features/order-placement/select-flyer/select-flyer-page';
export { SelectServicePage } from '@/features/order-placement/select-service/select-service-page';
