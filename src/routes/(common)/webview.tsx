export { WebViewRoute as default } from '@/features/web-links/web-page/web-view-route';
