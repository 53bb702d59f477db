export { OrderDetailRoute as default } from '@/features/order-fulfilment/order-detail-route';
