import { useRoute } from 'expo-router';
import type { RouteParams } from './route-params';

/** Addresses come from anywhere: each parameter is a text, and any can be missing. */
export type GivenParams<Path extends keyof RouteParams> = {
  [Name in Path extends unknown ? keyof RouteParams[Path] : never]?: string;
};

/**
 * What the page was opened with. The router's own hook decodes it a second time, which makes "a&b" of
 * "a%26b".
 */
export function useRouteParams<Path extends keyof RouteParams>(): GivenParams<Path> {
  const { params = {} } = useRoute();
  // One that is there twice comes as a list.
  const texts = Object.entries(params).map(([name, value]) => [name, [value].flat()[0]]);
  return Object.fromEntries(texts);
}
