export { ComingHomeTab as default } from '@/features/home/coming-home-tab';
