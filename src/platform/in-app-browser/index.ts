import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

/** Shows a web page over the app. The message of a failure, if it has one, can be shown. */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    await openBrowserAsync(url, {
      presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
      showInRecents: true,
    });
  } catch (cause) {
    throw new Error('', { cause });
  }
}
