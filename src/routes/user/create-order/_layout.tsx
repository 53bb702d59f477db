export { CreateOrderLayout as default } from '@/features/order-placement/create-order-layout';
