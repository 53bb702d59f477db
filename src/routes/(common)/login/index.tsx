export { RoleSelectScreen as default } from '@/features/app-shell/login/role-select-screen';
