export { CoursePayPage } from '@/features/mall-orders/order-confirm/course-pay-page';
export { OrderConfirmPage } from '@/features/mall-orders/order-confirm/order-confirm-page';
export { ProductBuyPage } from '@/features/mall-orders/order-confirm/product-buy-page';
