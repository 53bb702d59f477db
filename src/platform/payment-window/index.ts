import { dismissBrowser, openBrowserAsync, WebBrowserResultType } from 'expo-web-browser';
import { onForeground } from '@/platform/foreground';

/** Shows a page of the payment service in the phone's in-app browser. */
export function openPaymentWindow(url: string) {
  return {
    /** Completes when the person comes back from it; fails when the phone has no browser. */
    left: waitUntilLeft(url),
    close: closeBrowser,
  };
}

async function closeBrowser(): Promise<void> {
  try {
    await dismissBrowser();
  } catch {
    // The person has closed it already. On Android only they can, and the page asks them to.
  }
}

async function waitUntilLeft(url: string): Promise<void> {
  const { type } = await openBrowserAsync(url).catch(() => {
    throw new Error('无法打开支付页面，请检查手机上的浏览器');
  });
  // Android answers at once, iOS when the browser closes.
  if (type !== WebBrowserResultType.OPENED) return;
  await new Promise<void>((resolve) => {
    const stop = onForeground(() => {
      stop();
      resolve();
    });
  });
}
