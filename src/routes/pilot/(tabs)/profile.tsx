export { ComingProfileTab as default } from '@/features/app-shell/role-tree/coming-profile-tab';
