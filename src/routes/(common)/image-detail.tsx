export { ImageDetailPage as default } from '@/features/app-shell/image-detail/image-detail-page';
