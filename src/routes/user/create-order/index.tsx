export { CreateOrderPage as default } from '@/features/order-placement/create-order/create-order-page';
