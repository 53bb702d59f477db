export { MyOrderCodePage } from '@/features/order-placement/order-code/my-order-code-page';
export { ScanScreen } from '@/features/order-placement/order-code/scan-screen';
