export { DebugViewPage } from '@/features/dev-tools/debug-view/debug-view-page';
export { Demo1Page } from '@/features/dev-tools/demo1-page';
export { Demo2Page } from '@/features/dev-tools/demo2-page';
export { Demo3Page } from '@/features/dev-tools/demo3-page';
export { LoadingDebugPage } from '@/features/dev-tools/loading-debug-page';
export { RefreshListDemoPage } from '@/features/dev-tools/refresh-list-demo-page';
