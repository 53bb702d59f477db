export { SchoolOrderDetailPage } from '@/features/mall-orders/school-orders/school-order-detail-page';
