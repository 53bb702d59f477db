/*
 * Chooses what to show for a path that matches no screen: a short blank wait for the app's own
 * links, a page for what is still to come, or a not-found page with a way home. The query is cut
 * off first, so '/profile/settings?tab=1' is looked up as '/profile/settings'.
 */
import { Redirect, router, useRoutePath } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Heading } from '@/ui/heading';
import { emptyImages } from '@/ui/images/empty';
import { ComingScreen } from '@/ui/page-frame/coming-screen';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { findComingPage } from './coming-pages';

/** Host of the app's own links. The page that such a link names follows at once. */
const APP_LINK_PATH = '/deeplink';
const APP_LINK_WAIT_MS = 500;

/** What a path without a screen shows. */
export function NotFoundScreen() {
  // A missing path becomes an empty string, so the split and the lookup still have text to work
  // on.
  const [path] = (useRoutePath() ?? '').split('?');
  if (path === APP_LINK_PATH) return <AppLinkLanding />;
  const comingPage = findComingPage(path);
  return comingPage ? <ComingScreen title={comingPage.title} /> : <NotFoundPage />;
}

/** Leaves for the home when the link turns out to lead nowhere. */
function AppLinkLanding() {
  const [refused, setRefused] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setRefused(true), APP_LINK_WAIT_MS);
    // When the link's page takes over in time, the view goes away and its timer with it, so no
    // late redirect follows.
    return () => clearTimeout(timer);
  }, []);

  return refused ? <Redirect href="/" /> : <View style={styles.page} />;
}

function NotFoundPage() {
  return (
    <View style={styles.page}>
      <Picture contentFit="contain" source={emptyImages.notFound} style={styles.picture} />
      <Heading style={styles.title} title="页面不存在" />
      <Text style={styles.text}>您访问的页面不存在或尚未开放</Text>
      <Button
        color={firstLevelTheme.chrome}
        onPress={() => router.replace('/')}
        style={styles.button}
        title="返回首页"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.lg,
    backgroundColor: firstLevelTheme.content,
  },
  picture: { width: 200, height: 150 },
  title: { ...pageText.section, marginTop: spacing.md },
  text: { ...pageText.secondary, marginTop: spacing.xs },
  button: { marginTop: spacing.lg },
});
