export { ImageDetailPage } from '@/features/app-shell/image-detail/image-detail-page';
export { NotFoundScreen } from '@/features/app-shell/not-found-screen';
