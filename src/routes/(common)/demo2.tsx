export { Demo2Page as default } from '@/features/dev-tools/demo2-page';
