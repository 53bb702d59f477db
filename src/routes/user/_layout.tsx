export { UserLayout as default } from '@/features/app-shell/role-tree/role-tree-layout';
