export { MallOrderDetailPage } from '@/features/mall-orders/mall-order-detail/mall-order-detail-page';
export { SchoolOrderDetailPage } from '@/features/mall-orders/school-orders/school-order-detail-page';
