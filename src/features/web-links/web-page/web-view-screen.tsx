import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import { getHost } from '@/features/web-links/host-rules';
import type { PageState } from '@/platform/web-view';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { lightTheme } from '@/ui/theme';
import { AppWebView, type AppWebViewProps } from './app-web-view';
import { FloatingBackButton } from './floating-back-button';

interface WebViewScreenProps extends Omit<AppWebViewProps, 'onLoadingChange'> {
  /** Stands in the bar until the page tells its own. */
  title?: string;
  /** Without the bar the page covers the whole screen. */
  showNavBar?: boolean;
  /** Takes the place of going back in the navigation stack. */
  onRequestClose?: () => void;
}

export function WebViewScreen({
  title = '',
  showNavBar = true,
  onRequestClose = goBack,
  onTitleChange,
  onNavigationStateChange,
  ...props
}: WebViewScreenProps) {
  const { left, right, bottom } = useSafeAreaInsets();
  // Most foreign pages never tell a title, and stand there by their host.
  const [shown, setShown] = useState({ host: getHost(props.uri), title });
  const [isLoading, setIsLoading] = useState(true);

  const changeTitle = (text: string) => {
    setShown((it) => ({ ...it, title: text }));
    onTitleChange?.(text);
  };
  const follow = (state: PageState) => {
    const host = getHost(state.url);
    // Another site's page doesn't keep the title of the one before.
    setShown((it) => (host && host !== it.host ? { host, title: state.title } : it));
    onNavigationStateChange?.(state);
  };
  const page = {
    ...props,
    onRequestClose,
    onTitleChange: changeTitle,
    onNavigationStateChange: follow,
    onLoadingChange: setIsLoading,
  };

  if (!showNavBar) {
    return (
      <View style={styles.screen}>
        <AppWebView
          automaticallyAdjustContentInsets={false}
          contentInsetAdjustmentBehavior="never"
          {...page}
        />
        <FloatingBackButton onPress={onRequestClose} />
      </View>
    );
  }
  return (
    <View
      style={[styles.screen, { paddingLeft: left, paddingRight: right, paddingBottom: bottom }]}
    >
      <AppNavBar
        onBack={onRequestClose}
        title={shown.title || (isLoading ? '加载中…' : shown.host || '网页')}
      />
      <AppWebView {...page} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightTheme.surface },
});
