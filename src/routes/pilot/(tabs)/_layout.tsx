export { AppTabLayout as default } from '@/features/app-shell/role-tree/app-tab-layout';
