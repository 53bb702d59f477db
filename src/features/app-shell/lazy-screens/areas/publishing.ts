// With the player's other pages, or everybody would load the player with the home.
export { VodFeedDemoPage } from '@/features/dev-tools/vod-feed-demo-page';
export { VodPlayerDemoPage } from '@/features/dev-tools/vod-player-demo-page';
export { PublishPage } from '@/features/publishing/editor/publish-page';
export { PostPublishPage } from '@/features/publishing/my-publish/post-publish-page';
export { VideoDetailPage } from '@/features/publishing/video-detail/video-detail-page';
