import { APP_SCHEME } from '@/core/settings';
import { toast } from '@/core/toast';
import { handleDeepLink } from '@/features/web-links/deep-link';
import { isAllowedHost } from '@/features/web-links/host-rules';
import { isWebAddress } from '@/platform/in-app-browser';
import { openUrl } from '@/platform/opener';
import { isPagePressed } from '@/platform/web-view';

/** A page must not have the phone run a text or open the app's files. */
const REFUSED_SCHEMES = ['javascript:', 'data:', 'file:', 'content:', 'blob:'];

/**
 * Tells whether the view follows its page to the address. Phone numbers and other apps open outside
 * it, whatever hosts the page is kept on. The app's own links `leave` the page's screen.
 */
export function startNavigation(
  url: string,
  allowedHosts: string[],
  leave: (navigate: () => void) => void,
): boolean {
  if (url === '' || url === 'about:blank') return true;
  if (isWebAddress(url)) return isAllowedHost(url, allowedHosts);
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase();
  if (scheme === `${APP_SCHEME}:`) {
    if (isPagePressed()) leave(() => handleDeepLink(url));
  } else if (scheme && !REFUSED_SCHEMES.includes(scheme)) {
    openUrl(url).catch(() => toast.error('无法打开链接'));
  }
  return false;
}
