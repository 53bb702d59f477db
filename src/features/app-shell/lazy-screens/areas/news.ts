export { NewsDetailPage } from '@/features/home/article/news-detail-page';
