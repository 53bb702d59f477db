import { router } from 'expo-router';
import { useMemo } from 'react';
import { type RouteParams, toRouteParams } from './route-params';
import { HOME_ROUTES, MALL_ROUTES, PROFILE_ROUTES } from './screen-routes';
import { useNavigationGuard } from './use-navigation-guard';

type RouteTable = Record<string, { path: string; title: string }>;
type Guard = (navigate: () => void) => void;

function createNav<Table extends RouteTable>(
  table: Table,
  guard: Guard = (navigate) => navigate(),
) {
  type Key = keyof Table;
  return {
    push: (key: Key) => guard(() => router.push(table[key].path)),
    pushWithParams: (key: Key, params: RouteParams) =>
      guard(() => router.push({ pathname: table[key].path, params: toRouteParams(params) })),
    replaceWithParams: (key: Key, params: RouteParams) =>
      guard(() => router.replace({ pathname: table[key].path, params: toRouteParams(params) })),
  };
}

const mallNav = createNav(MALL_ROUTES);
const homeNav = createNav(HOME_ROUTES);

export const useMallNav = () => mallNav;
export const useHomeNav = () => homeNav;

/** Unlike the other two, drops a second navigation that follows at once. */
export function useProfileNav() {
  const guard = useNavigationGuard();
  return useMemo(() => createNav(PROFILE_ROUTES, guard), [guard]);
}
