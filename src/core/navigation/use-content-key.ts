import type { RouteParams } from './route-params';
import { useRouteParams } from './use-route-params';

const NAMES_CONTENT = /(id|urls?)$/i;

/**
 * The `key` of a page's body. Where only its parameters change, as when a notification opens another
 * order over the first, the router keeps the page and with it everything that belongs to the first.
 */
export function useContentKey(): string {
  const params = Object.entries(useRouteParams<keyof RouteParams>());
  return JSON.stringify(params.filter(([name]) => NAMES_CONTENT.test(name)));
}
