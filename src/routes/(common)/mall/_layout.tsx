export { MallLayout as default } from '@/features/app-shell/mall-layout';
