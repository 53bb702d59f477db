export { OrderDetailRoute } from '@/features/order-fulfilment/order-detail-route';
