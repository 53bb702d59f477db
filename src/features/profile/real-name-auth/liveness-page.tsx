/*
 * Shows the face check in a web view and watches for the address that ends it. Load events go to
 * `tellLoad`, whose state chooses between the failure view, the cover and the progress bar.
 * Addresses go to `heedReturn`, which passes the first return on to the parent.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from '@/core/navigation/use-back-press';
import { PageCover, PageFailure, PageProgress } from '@/features/web-links/web-page/page-states';
import { startNavigation } from '@/features/web-links/web-page/start-navigation';
import { usePageLoad } from '@/features/web-links/web-page/use-page-load';
import { WebPage } from '@/platform/web-view';
import { BarPage } from '@/ui/page-frame/bar-page';
import { lightTheme } from '@/ui/theme';
import { RETURN_PREFIX } from './return-address';
import { RETURN_SCRIPT } from './return-script';

interface LivenessPageProps {
  uri: string;
  onBack: () => void;
  /** The check has ended and led back to this address. */
  onReturn: (address: string) => void;
}

/** The page of the service that looks at the person's face. */
export function LivenessPage({ uri, onBack, onReturn }: LivenessPageProps) {
  const { bottom } = useSafeAreaInsets();
  const [load, tellLoad] = usePageLoad(true);
  // A ref changes at once, without waiting for a new drawing, so reports that follow each other
  // directly already see it. It lives as long as this component and so outlasts a retry; a new
  // check needs a newly mounted page.
  const hasReturned = useRef(false);
  useBackPress(onBack);

  /** Tells whether the address leads back. One return is reported in up to three ways. */
  function heedReturn(address: string): boolean {
    if (!address.startsWith(RETURN_PREFIX)) return false;
    if (!hasReturned.current) onReturn(address);
    hasReturned.current = true;
    // A repeated return is still a return: the answer must stay true, or `onNavigate` would let
    // the web view load the address.
    return true;
  }

  // A retry raises no flag inside the web view; the new `key` replaces it with a fresh one.
  // `onNavigate` gives false for a return, which stops that load, and leaves other addresses to
  // `startNavigation`. The progress bar needs both a running load and progress below 1, so it goes
  // at 1 even if the end is not yet reported.
  return (
    <BarPage onBack={onBack} style={[styles.page, { paddingBottom: bottom }]} title="人脸识别">
      {load.failed ? (
        <PageFailure onRetry={() => tellLoad('retry')} />
      ) : (
        <View style={styles.view}>
          <WebPage
            allowsInlineMediaPlayback
            injectedJavaScriptBeforeContentLoaded={RETURN_SCRIPT}
            isOwnPage={() => false}
            key={load.generation}
            mayFilm
            mediaPlaybackRequiresUserAction={false}
            onError={() => tellLoad('fail')}
            onHttpError={() => tellLoad('fail')}
            onLoadEnd={() => tellLoad('end')}
            onLoadProgress={(progress) => tellLoad({ progress })}
            onLoadStart={() => tellLoad('start')}
            onMessage={heedReturn}
            onNavigate={(url) => !heedReturn(url) && startNavigation(url, [], (open) => open())}
            onNavigationStateChange={({ url }) => heedReturn(url)}
            uri={uri}
          />
          {!load.arrived && <PageCover />}
          {load.loading && load.progress < 1 && <PageProgress progress={load.progress} />}
        </View>
      )}
    </BarPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: lightTheme.surface },
  view: { flex: 1 },
});
