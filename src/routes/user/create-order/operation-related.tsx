export { OperationRelatedPage as default } from '@/features/order-placement/operation-related/operation-related-page';
