import { openUrl } from '@/platform/opener';
import { checkWebAddress } from './web-address';

export { isWebAddress } from './web-address';

/** Shows a web page in a new tab. The message of a failure can be shown. */
export async function openInAppBrowser(url: string): Promise<void> {
  checkWebAddress(url);
  try {
    await openUrl(url);
  } catch (cause) {
    throw new Error('浏览器拦截了新页面，请允许弹出窗口后重试', { cause });
  }
}
