export { MallEntry as default } from '@/features/app-shell/app-entry';
