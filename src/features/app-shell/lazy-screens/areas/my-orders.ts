export { MyOrdersRoute } from '@/features/my-orders/my-orders-route';
