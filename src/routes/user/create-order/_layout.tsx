export { CreateOrderLayout as default } from '@/features/order-placement/create-order-layout';

/** The form stands below the other pages also when the browser opens one of them by its address. */
export const unstable_settings = { anchor: 'index' };
