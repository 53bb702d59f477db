import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { HtmlPageProps } from './html-page-props';
import { ANY_ORIGIN, IN_PAGE_ADDRESS } from './phone-addresses';
import { runWhenRead } from './run-when-read';

/** A page of foreign markup. It reaches nothing of the app, and can only send it texts. */
export function HtmlPage({ html, script, onMessage }: HtmlPageProps) {
  // Not the view's own injection: on Android it waits for every last picture.
  const source = useMemo(
    () => ({
      html: html.replace('<head>', (head) => `${head}<script>${runWhenRead(script)}</script>`),
    }),
    [html, script],
  );
  return (
    <WebView
      allowsInlineMediaPlayback
      bounces={false}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url }) => IN_PAGE_ADDRESS.test(url)}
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
