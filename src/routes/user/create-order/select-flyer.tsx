export { SelectFlyerPage as default } from '@/features/order-placement/select-flyer/select-flyer-page';
