/*
 * Trims an address and opens it in the in-app browser; a blank one throws.
 */
import { openInAppBrowser } from '@/platform/in-app-browser';

export async function openAppUpdateUrl(url: string): Promise<void> {
  const address = url.trim();
  if (!address) throw new Error('更新地址为空');
  await openInAppBrowser(address);
}
