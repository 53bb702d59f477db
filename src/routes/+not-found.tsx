export { NotFoundScreen as default } from '@/features/app-shell/not-found-screen';
