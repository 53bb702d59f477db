export { Demo1Page as default } from '@/features/dev-tools/demo1-page';
