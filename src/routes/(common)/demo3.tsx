export { Demo3Page as default } from '@/features/dev-tools/demo3-page';
