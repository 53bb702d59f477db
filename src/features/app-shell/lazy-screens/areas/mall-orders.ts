export { MallOrderDetailPage } from '@/features/mall-orders/mall-order-detail/mall-order-detail-page';
export { CoursePayPage } from '@/features/mall-orders/order-confirm/course-pay-page';
export { OrderConfirmPage } from '@/features/mall-orders/order-confirm/order-confirm-page';
export { ProductBuyPage } from '@/features/mall-orders/order-confirm/product-buy-page';
export { SchoolOrderDetailPage } from '@/features/mall-orders/school-orders/school-order-detail-page';
