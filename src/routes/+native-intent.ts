export { redirectSystemPath } from '@/features/web-links/system-path';
