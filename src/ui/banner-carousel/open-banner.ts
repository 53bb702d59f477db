import { router } from 'expo-router';
import { openPage } from '@/core/navigation/open-page';
import { commonRoutes } from '@/core/navigation/routes';
import type { BannerItem } from '@/services/api/ad-banner';
import { previewImages } from '@/ui/image-preview';
import { resolveImageUrl } from '@/ui/image-url';

/** The router takes what begins with two slashes for another site. */
const APP_PATH = /^\/(?![/\\])/;

/** Opens the banner's web page or app screen, or its own picture when it leads nowhere. */
export function openBanner({ title, source, jumpType, jumpUrl }: BannerItem) {
  if (!jumpUrl) {
    const picture = resolveImageUrl(source);
    if (picture) previewImages([picture], 0);
    return;
  }
  try {
    if (jumpType === 1) openPage(commonRoutes.webview({ url: jumpUrl, title }));
    else if (jumpType === 0 && APP_PATH.test(jumpUrl)) router.push(jumpUrl);
  } catch (error) {
    console.warn('[Banner] Could not open the target', error);
  }
}
