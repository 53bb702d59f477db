export { CommonLayout as default } from '@/features/app-shell/common-layout';
