export { DebugViewPage as default } from '@/features/dev-tools/debug-view/debug-view-page';
