export { PublishPage } from '@/features/publishing/editor/publish-page';
export { PostPublishPage } from '@/features/publishing/my-publish/post-publish-page';
export { VideoDetailPage } from '@/features/publishing/video-detail/video-detail-page';
