export { MallOrderDetailPage } from '@/features/mall-orders/mall-order-detail/mall-order-detail-page';
