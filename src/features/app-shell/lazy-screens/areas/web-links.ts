export { WebViewRoute } from '@/features/web-links/web-page/web-view-route';
