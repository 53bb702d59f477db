export { PilotHomePage } from '@/features/home/pilot-home/pilot-home-page';
export { UserHomePage } from '@/features/home/user-home/user-home-page';
