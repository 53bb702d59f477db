export { LoadingDebugPage as default } from '@/features/dev-tools/loading-debug-page';
