/*
 * Turns the params of the `/webview` route into a `WebViewScreen`. The address and the role decide
 * whether headers and app context are given and where links may lead. Without an address nothing
 * is rendered.
 */
import { decodeParam } from '@/core/navigation/decode-param';
import { useRole } from '@/core/navigation/role-context';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { settings } from '@/core/settings';
import {
  getOrigin,
  isInternalWebViewUri,
  resolveWebViewAllowedHosts,
} from '@/features/web-links/host-rules';
import { WebViewScreen } from './web-view-screen';

/**
 * Takes the path with or without a closing slash, but nothing beneath it: /caacnofly/map/ fits,
 * /caacnofly/map/a doesn't.
 */
const NO_FLY_MAP = /^\/caacnofly\/map\/?$/;
const NO_CACHE = { 'Cache-Control': 'no-cache', Pragma: 'no-cache' };

/** Shows the web page that the route names. */
export function WebViewRoute() {
  const params = useRouteParams<'/webview'>();
  const url = decodeParam(params.url);
  const role = useRole();
  if (!url) return null;

  const isOwn = isInternalWebViewUri(url, role);
  const fillsScreen = isNoFlyMap(url);
  return (
    <WebViewScreen
      allowedHosts={resolveWebViewAllowedHosts(url, role)}
      injectAppContext={isOwn}
      requestHeaders={fillsScreen ? NO_CACHE : undefined}
      showNavBar={!fillsScreen}
      title={decodeParam(params.title) || undefined}
      uri={url}
      withAuthHeaders={isOwn}
    />
  );
}

function isNoFlyMap(url: string): boolean {
  // `new URL` throws on a text it can't parse, and is reached only when the origins are equal.
  return getOrigin(url) === getOrigin(settings.siteUrl) && NO_FLY_MAP.test(new URL(url).pathname);
}
