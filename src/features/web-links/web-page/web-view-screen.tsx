import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import { AppNavBar } from '@/ui/app-nav-bar';
import { lightTheme } from '@/ui/theme';
import { AppWebView, type AppWebViewProps } from './app-web-view';
import { FloatingBackButton } from './floating-back-button';

interface WebViewScreenProps extends AppWebViewProps {
  /** Stands in the bar until the page tells its own. */
  title?: string;
  /** Without the bar the page covers the whole screen. */
  showNavBar?: boolean;
  /** Takes the place of going back in the navigation stack. */
  onRequestClose?: () => void;
}

export function WebViewScreen({
  title = '加载中…',
  showNavBar = true,
  onRequestClose = goBack,
  onTitleChange,
  ...props
}: WebViewScreenProps) {
  const { left, right, bottom } = useSafeAreaInsets();
  const [pageTitle, setPageTitle] = useState('');

  const changeTitle = (text: string) => {
    setPageTitle(text);
    onTitleChange?.(text);
  };
  const page = { ...props, onRequestClose, onTitleChange: changeTitle };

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
      <AppNavBar onBack={onRequestClose} title={pageTitle || title} />
      <AppWebView {...page} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightTheme.surface },
});
