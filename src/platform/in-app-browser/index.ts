import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { checkWebAddress } from './web-address';

export { isWebAddress } from './web-address';

/** Shows a web page over the app. The message of a failure can be shown. */
export async function openInAppBrowser(url: string): Promise<void> {
  checkWebAddress(url);
  try {
    await openBrowserAsync(url, {
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      showInRecents: true,
    });
  } catch (cause) {
    throw new Error('无法打开网页', { cause });
  }
}
