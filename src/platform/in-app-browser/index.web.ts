import { openUrl } from '@/platform/opener';

/** Shows a web page in a new tab. The message of a failure, if it has one, can be shown. */
export async function openInAppBrowser(url: string): Promise<void> {
  if (!/^https?:\/\//i.test(url)) throw new Error('网页地址有误，无法打开');
  try {
    await openUrl(url);
  } catch (cause) {
    throw new Error('浏览器拦截了新页面，请允许弹出窗口后重试', { cause });
  }
}
