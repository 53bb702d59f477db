/*
 * Turns route tables into navigators whose functions take a route's key instead of its path. Each
 * call looks up the path, joins it with the parameters and hands the page to openPage or
 * replacePage, by way of a guard that decides whether the call runs. The mall and home navigators
 * are built once, when the module loads, and run every call; the profile navigator gets its guard
 * from a hook.
 */
import { useMemo } from 'react';
import { openPage, replacePage } from './open-page';
import type { Page, ParamsOf } from './route-params';
import { HOME_ROUTES, MALL_ROUTES, PROFILE_ROUTES } from './screen-routes';
import { useNavigationGuard } from './use-navigation-guard';

type RouteTable = Record<string, { path: string; title: string }>;
/** The keys of the paths that can be opened without parameters. */
type PlainKey<Table extends RouteTable> = {
  /**
   * Any other key becomes never and drops out of the union, so push refuses it at compile time.
   */
  [Key in keyof Table]: Table[Key]['path'] extends Page ? Key : never;
}[keyof Table];
type Guard = (navigate: () => void) => void;

function createNav<Table extends RouteTable>(
  table: Table,
  guard: Guard = (navigate) => navigate(),
) {
  // The cast is needed because the compiler can't pair a path looked up by a variable key with its
  // parameters; the signatures below check that for callers.
  const toPage = (key: keyof Table, params?: object) =>
    ({ pathname: table[key].path, params }) as Page;

  return {
    push: (key: PlainKey<Table>) => guard(() => openPage(toPage(key))),
    pushWithParams: <Key extends keyof Table>(key: Key, params: ParamsOf<Table[Key]['path']>) =>
      guard(() => openPage(toPage(key, params))),
    replaceWithParams: <Key extends keyof Table>(key: Key, params: ParamsOf<Table[Key]['path']>) =>
      guard(() => replacePage(toPage(key, params))),
  };
}

const mallNav = createNav(MALL_ROUTES);
const homeNav = createNav(HOME_ROUTES);

export const useMallNav = () => mallNav;
export const useHomeNav = () => homeNav;

/** Unlike the other two, drops a second navigation that follows at once. */
export function useProfileNav() {
  const guard = useNavigationGuard();
  // Rebuilt only when the guard changes, so the navigator stays the same object as long as the
  // guard does.
  return useMemo(() => createNav(PROFILE_ROUTES, guard), [guard]);
}
