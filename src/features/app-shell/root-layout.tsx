/*
 * Wraps the navigator in the app-wide providers, lays the overlays over it and starts the
 * background work. The clipboard and version hooks feed the two modals, and the splash gets the
 * view around the pages together with the callback that ends it. Services start by one of two
 * ways: at mount when consent is already stored, or from the consent modal when the person agrees.
 * Alerts and toasts have their host outside the error boundary, so an error caught there doesn't
 * take them away.
 */
import { router, Stack } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { RoleProvider } from '@/core/navigation/role-context';
import { endSplash, isSplashOver } from '@/core/splash';
import { isPrivacyConsented } from '@/core/storage';
import { ClipboardDetectModal } from '@/features/web-links/clipboard-detect-modal';
import { useClipboardChecker } from '@/features/web-links/use-clipboard-checker';
import { useDeepLink } from '@/features/web-links/use-deep-link';
import { AlertHost } from '@/platform/alert';
import { AppFrame } from '@/platform/app-frame';
import { GestureRoot } from '@/platform/gesture-root';
import { KeyboardProvider } from '@/platform/keyboard';
import { ImagePreviewSheet } from '@/ui/image-preview/image-preview-sheet';
import { LoadingProvider } from '@/ui/loading/loading-provider';
import { MapNavigationSheet } from '@/ui/map-navigation';
import { FeedbackProvider, ToastLayer } from '@/ui/toast';
import { AppVersionUpdateModal } from './app-update/app-version-update-modal';
import { useAppVersionCheck } from './app-update/use-app-version-check';
import { ErrorBoundary } from './error-boundary';
import { HttpProvider } from './http-provider';
import { IntroSplash } from './intro-splash';
import { loadAreasAhead } from './lazy-screens/load-area';
import { PrivacyConsentModal } from './privacy-consent/privacy-consent-modal';
import { AnalyticsReporter } from './start-up/analytics-reporter';
import { startServices } from './start-up/start-services';
import { TokenRefresher } from './start-up/token-refresher';
import { useOtaUpdate } from './start-up/use-ota-update';

/**
 * Both delays count from the mount of the root layout, so the area load comes about two seconds
 * before the update check.
 */
const AREAS_DELAY_MS = 1000;
const OTA_CHECK_DELAY_MS = 3000;

/** The parent of every screen: the app-wide layers, the global overlays and the start-up. */
export function RootLayout() {
  // Only the value at the first render counts, and there is no setter. Ending the splash therefore
  // doesn't make this component drop the intro in the middle of its work.
  const [hasSplash] = useState(!isSplashOver());
  // The view around the navigator alone. The overlays are its siblings, so whatever the splash
  // does to this view leaves them out.
  const pages = useRef<View>(null);
  // Keeps one identity across renders, so a modal that opens meanwhile doesn't hand the splash a
  // new callback.
  const uncover = useCallback(() => {
    endSplash();
    // The browser's record of the first page is incomplete until something changes there, and its
    // back button would make that page anew.
    router.setParams({});
  }, []);
  useDeepLink();
  const { detectedLink, handleConfirm, handleCancel } = useClipboardChecker();
  // While this holds an update, the clipboard modal stays unmounted, but the detected link is kept
  // and shows once the update info is gone.
  const { updateInfo, confirmUpdate, dismissUpdate } = useAppVersionCheck();
  useStartUp();

  return (
    <GestureRoot style={styles.root}>
      {/* For light pages. Before the others, or it would win over the `LightStatusBar` of dark ones. */}
      <StatusBar animated barStyle="dark-content" />
      <SafeAreaProvider>
        <KeyboardProvider>
          <AppFrame>
            <ErrorBoundary>
              <RoleProvider>
                <LoadingProvider>
                  <FeedbackProvider>
                    <HttpProvider>
                      <TokenRefresher />
                      <AnalyticsReporter />
                      <View ref={pages} style={styles.pages}>
                        <Stack screenOptions={{ headerShown: false }} />
                      </View>
                      <PrivacyConsentModal onAgree={startServices} />
                      {/* The copied link waits until the update is answered. */}
                      {detectedLink && !updateInfo && (
                        <ClipboardDetectModal
                          link={detectedLink}
                          onCancel={handleCancel}
                          onConfirm={handleConfirm}
                        />
                      )}
                      {updateInfo && (
                        <AppVersionUpdateModal
                          onConfirm={confirmUpdate}
                          onDismiss={dismissUpdate}
                          updateInfo={updateInfo}
                        />
                      )}
                      <MapNavigationSheet />
                      <ImagePreviewSheet />
                      {hasSplash && <IntroSplash onDone={uncover} pages={pages} />}
                    </HttpProvider>
                  </FeedbackProvider>
                </LoadingProvider>
              </RoleProvider>
            </ErrorBoundary>
          </AppFrame>
          <AlertHost>
            <ToastLayer />
          </AlertHost>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}

/**
 * Split into two effects so that a new update callback restarts only the first one, and the area
 * load keeps its own timer.
 */
function useStartUp() {
  const { checkAndDownload } = useOtaUpdate();

  useEffect(() => {
    // Without stored consent nothing starts here, and the modal's callback does it later. A second
    // run of this effect is harmless, since the services keep a flag and start once.
    if (isPrivacyConsented()) startServices();
    const otaCheck = setTimeout(checkAndDownload, OTA_CHECK_DELAY_MS);
    // Also runs when the callback changes, which begins the three-second wait anew instead of
    // leaving two checks pending.
    return () => clearTimeout(otaCheck);
  }, [checkAndDownload]);

  useEffect(() => {
    // Under the splash, before anybody can open one. Whoever does without them loads them again.
    const load = setTimeout(loadAreasAhead, AREAS_DELAY_MS);
    // An unmount within the first second cancels the load.
    return () => clearTimeout(load);
  }, []);
}

/**
 * The black ground shows wherever the layers above leave the root uncovered.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: '#000' },
  pages: { flex: 1 },
});
