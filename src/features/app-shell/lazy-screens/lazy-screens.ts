// The screens that no start shows: the browser loads them as one file, after its first page.

export { ImageDetailPage } from '@/features/app-shell/image-detail/image-detail-page';
export { NotFoundScreen } from '@/features/app-shell/not-found-screen';
export { DebugViewPage } from '@/features/dev-tools/debug-view/debug-view-page';
export { Demo1Page } from '@/features/dev-tools/demo1-page';
export { Demo2Page } from '@/features/dev-tools/demo2-page';
export { Demo3Page } from '@/features/dev-tools/demo3-page';
export { LoadingDebugPage } from '@/features/dev-tools/loading-debug-page';
export { RefreshListDemoPage } from '@/features/dev-tools/refresh-list-demo-page';
export { OrderDetailRoute } from '@/features/order-fulfilment/order-detail-route';
export { CreateOrderPage } from '@/features/order-placement/create-order/create-order-page';
export { OperationRelatedPage } from '@/features/order-placement/operation-related/operation-related-page';
export { SelectFlyerPage } from '@/features/order-placement/select-flyer/select-flyer-page';
export { SelectServicePage } from '@/features/order-placement/select-service/select-service-page';
export { AddressManageIndex } from '@/features/profile/address-book/address-manage-index';
export { RegionPickerPage } from '@/features/profile/region-picker/region-picker-page';
export { WebViewRoute } from '@/features/web-links/web-page/web-view-route';
