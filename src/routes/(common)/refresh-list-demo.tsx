export { RefreshListDemoPage as default } from '@/features/dev-tools/refresh-list-demo-page';
