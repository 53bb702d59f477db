export { UserCirclePage } from '@/features/circle/circle-page/user-circle-page';
export {
  PostFavoritesPage,
  PostHistoryPage,
  PostLikesPage,
} from '@/features/circle/my-posts/my-posts-pages';
export { PostDetailPage } from '@/features/circle/post-detail/post-detail-page';
export { CircleRankingPage } from '@/features/circle/ranking-page/circle-ranking-page';
