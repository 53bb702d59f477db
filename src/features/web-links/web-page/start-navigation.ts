import { toast } from '@/core/toast';
import { isAllowedHost } from '@/features/web-links/host-rules';
import { isWebAddress } from '@/platform/in-app-browser';
import { openUrl } from '@/platform/opener';

/** A page must not have the phone run a text or open the app's files. */
const REFUSED_SCHEMES = ['javascript:', 'data:', 'file:', 'content:', 'blob:'];

/**
 * Tells whether the view follows its page to the address. Phone numbers and other apps open outside
 * it, whatever hosts the page is kept on.
 */
export function startNavigation(url: string, allowedHosts: string[]): boolean {
  if (url === '' || url === 'about:blank') return true;
  if (isWebAddress(url)) return isAllowedHost(url, allowedHosts);
  const scheme = /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase();
  if (scheme && !REFUSED_SCHEMES.includes(scheme)) {
    openUrl(url).catch(() => toast.error('无法打开链接'));
  }
  return false;
}
