export { SelectServicePage as default } from '@/features/order-placement/select-service/select-service-page';
