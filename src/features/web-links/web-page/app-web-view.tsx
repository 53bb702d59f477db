/*
 * Shows a web address in a `WebPage` that is joined to the bridge and to a small load state. What
 * isn't a web address, or a load that failed while a retry is offered, gets the error page in
 * place of the view. Otherwise the load events of the view go to the load state first and then to
 * the caller's callback. That state decides whether the cover, the progress bar or the error page
 * shows, and its `generation` is the view's key, so a retry mounts a fresh view.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRole } from '@/core/navigation/role-context';
import { type AppRole, getRoleStorage } from '@/core/storage';
import type { BridgeHandlers } from '@/features/web-links/bridge/bridge-handlers';
import {
  appendAuthHeaders,
  getDefaultAllowedHosts,
  isTrustedPage,
} from '@/features/web-links/host-rules';
import { isWebAddress } from '@/platform/in-app-browser';
import {
  type PageState,
  WebPage,
  type WebPageHandle,
  type WebViewSettings,
} from '@/platform/web-view';
import { PageCover, PageFailure, PageProgress } from './page-states';
import { startNavigation } from './start-navigation';
import { usePageBridge } from './use-page-bridge';
import { usePageLoad } from './use-page-load';

export interface AppWebViewProps extends Omit<WebViewSettings, 'role'> {
  /** Read once: for another page, give the view another key. */
  uri: string;
  /** Whose headers and context the app's own pages get. */
  role?: AppRole;
  /**
   * Counts only when `uri` is one of the app's own pages; for others `requestHeaders` go out
   * alone.
   */
  withAuthHeaders?: boolean;
  requestHeaders?: Record<string, string>;
  injectAppContext?: boolean;
  /** Where links may lead; an empty list allows every host. */
  allowedHosts?: string[];
  onTitleChange?: (title: string) => void;
  onRequestClose?: () => void;
  /** Actions that the page may ask for, beside the built-in ones or in their place. */
  bridgeHandlers?: BridgeHandlers;
  /**
   * When false, a failed view stays mounted, and the caller learns of it by `onError` or
   * `onHttpError`.
   */
  showErrorRetry?: boolean;
  onLoadingChange?: (isLoading: boolean) => void;
  onLoadStart?: () => void;
  onLoadProgress?: (progress: number) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  onHttpError?: (status: number) => void;
  onNavigationStateChange?: (state: PageState) => void;
}

/** A web page that can talk to the app. Only the app's own pages learn who is logged in. */
export function AppWebView({
  uri,
  role: givenRole,
  withAuthHeaders = true,
  requestHeaders,
  injectAppContext = true,
  allowedHosts,
  onTitleChange,
  onRequestClose,
  bridgeHandlers,
  showErrorRetry = true,
  onLoadingChange,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onError,
  onHttpError,
  onNavigationStateChange,
  ...settings
}: AppWebViewProps) {
  const contextRole = useRole();
  // A role from the caller goes before the one of the context. Trust, headers, bridge and default
  // hosts all follow this one.
  const role = givenRole ?? contextRole;
  const isOwnPage = (url: string) => isTrustedPage(url, role);
  // Judged by the address that the view was given, not by where the page has gone since.
  const isOwn = isOwnPage(uri);
  const page = useRef<WebPageHandle>(null);
  const [load, tellLoad] = usePageLoad(showErrorRetry);
  const { greeting, receive, leave } = usePageBridge({
    page,
    role,
    sharesContext: injectAppContext && isOwn,
    setTitle: onTitleChange,
    close: onRequestClose,
    bridgeHandlers,
  });

  // The load state starts out as loading, and without a view no event would end that, so an
  // address that can't be opened counts as not loading.
  const isLoading = isWebAddress(uri) && load.loading;
  // Runs again whenever the callback is another function, so a stable one, such as a state setter,
  // spares needless calls.
  useEffect(() => onLoadingChange?.(isLoading), [isLoading, onLoadingChange]);

  if (!isWebAddress(uri)) return <PageFailure />;
  if (load.failed && showErrorRetry) return <PageFailure onRetry={() => tellLoad('retry')} />;
  return (
    <View style={styles.view}>
      <WebPage
        greeting={greeting}
        headers={
          withAuthHeaders && isOwn
            ? appendAuthHeaders(role, getRoleStorage(role).getAccessToken(), requestHeaders)
            : requestHeaders
        }
        isOwnPage={isOwnPage}
        key={load.generation}
        onError={() => {
          tellLoad('fail');
          onError?.();
        }}
        onHttpError={(status) => {
          tellLoad('fail');
          onHttpError?.(status);
        }}
        onLoadEnd={() => {
          tellLoad('end');
          onLoadEnd?.();
        }}
        onLoadProgress={(progress) => {
          tellLoad({ progress });
          onLoadProgress?.(progress);
        }}
        onLoadStart={() => {
          tellLoad('start');
          onLoadStart?.();
        }}
        onMessage={receive}
        onNavigate={(url) =>
          startNavigation(url, allowedHosts ?? getDefaultAllowedHosts(role), leave)
        }
        onNavigationStateChange={(state) => {
          // A state without a title leaves the last one standing, but still goes on to the caller.
          if (state.title) onTitleChange?.(state.title);
          onNavigationStateChange?.(state);
        }}
        ref={page}
        uri={uri}
        {...settings}
      />
      {!load.arrived && <PageCover />}
      {load.loading && load.progress < 1 && <PageProgress progress={load.progress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
});
