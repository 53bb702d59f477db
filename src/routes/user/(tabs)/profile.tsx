export { ComingProfileTab as default } from '@/features/profile/coming-profile-tab';
