import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/platform/in-app-browser';
import { headScript } from './head-script';
import type { HtmlPageProps } from './html-page-props';
import { ANY_ORIGIN, IN_PAGE_ADDRESS } from './phone-addresses';
import { runWhenRead } from './run-when-read';

/** A page of foreign markup. It reaches nothing of the app, and can only send it texts. */
export function HtmlPage({ html, script, onMessage, onLink }: HtmlPageProps) {
  const tellsLinks = onLink !== undefined;
  // Not the view's own injection: on Android it waits for every last picture.
  const source = useMemo(
    () => ({
      html: html.replace('<head>', (head) => head + headScript(runWhenRead(script), tellsLinks)),
    }),
    [html, script, tellsLinks],
  );

  function mayLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    // iOS asks about the frames within the page too, and about the page itself, which has no address.
    const staysHere = isTopFrame === false || url.startsWith('about:');
    if (!onLink || staysHere) return IN_PAGE_ADDRESS.test(url);
    if (isWebAddress(url)) onLink(url);
    return false;
  }

  return (
    <WebView
      allowsInlineMediaPlayback
      bounces={false}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={mayLoad}
      originWhitelist={ANY_ORIGIN}
      overScrollMode="never"
      scrollEnabled={false}
      setSupportMultipleWindows={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      source={source}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'transparent' },
});
