import { useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/platform/in-app-browser';
import { ANY_ORIGIN, IN_PAGE_ADDRESS } from './phone-addresses';
import type { WebPageProps } from './web-page-props';

/** A page of the web, with its own scripts and links. */
export function WebPage({
  ref,
  uri,
  headers,
  greeting,
  isOwnPage: _isOwnPage,
  mayFilm,
  onNavigate,
  onMessage,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onHttpError,
  onNavigationStateChange,
  ...settings
}: WebPageProps) {
  const view = useRef<WebView>(null);
  // A changed source would load the page anew, and a token changes while its page is open.
  const [source] = useState({ uri, headers });
  // Before the first page is there, it is its server that sends the view on, and it may do so anywhere.
  const hasPage = useRef(false);

  useImperativeHandle(ref, () => ({
    tell({ script }, origin) {
      // The page may have changed since it asked.
      view.current?.injectJavaScript(
        `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`,
      );
    },
  }));

  return (
    <WebView
      injectedJavaScriptBeforeContentLoaded={greeting?.script}
      // Android knows no such setting: there a page gets both once the app has them.
      mediaCapturePermissionGrantType={mayFilm ? 'grantIfSameHostElseDeny' : 'prompt'}
      onContentProcessDidTerminate={onError}
      onError={(event) => {
        // Keeps the library from drawing a page of its own, in English.
        event.preventDefault();
        onError();
      }}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent.statusCode)}
      onLoadEnd={() => {
        hasPage.current = true;
        onLoadEnd();
      }}
      onLoadProgress={({ nativeEvent }) => onLoadProgress(nativeEvent.progress)}
      onLoadStart={() => {
        // Android tells of a start when the page comes, iOS when it is asked for.
        if (Platform.OS === 'android') hasPage.current = true;
        onLoadStart();
      }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={({ url, title }) =>
        onNavigationStateChange({ url, title: isAddress(title, url) ? '' : title })
      }
      onRenderProcessGone={onError}
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType }) => {
        // iOS asks about the frames within a page too.
        const isInPage = isTopFrame === false && IN_PAGE_ADDRESS.test(url);
        const isSentOn = !hasPage.current && navigationType !== 'click' && isWebAddress(url);
        return isInPage || isSentOn || onNavigate(url);
      }}
      originWhitelist={ANY_ORIGIN}
      ref={view}
      setSupportMultipleWindows={false}
      source={source}
      {...settings}
    />
  );
}

/** Until a page has told its title, Android gives its address, written for people to read. */
function isAddress(title: string, url: string): boolean {
  const hostOf = (text: string) => text.replace(/^https?:\/\//, '').split(/[/?#]/)[0];
  return hostOf(title) === hostOf(url);
}
