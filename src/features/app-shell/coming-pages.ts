import type { RoutePath } from '@/core/navigation/route-params';
import { commonRoutes } from '@/core/navigation/routes';
import { HOME_ROUTES, MALL_ROUTES, PROFILE_ROUTES } from '@/core/navigation/screen-routes';

/** Where two tables name a path, the first title counts. */
const TITLED_PAGES = [HOME_ROUTES, PROFILE_ROUTES, MALL_ROUTES].flatMap((table) =>
  Object.values<{ path: string; title: string }>(table),
);

const UNTITLED_PATHS: RoutePath[] = Object.values(commonRoutes).filter(
  (route) => typeof route === 'string',
);
const NEWS = /^\/news\/[^/]+$/;

const NEVER_COMING: string[] = [
  PROFILE_ROUTES.onlineService.path,
  MALL_ROUTES.home.path,
  MALL_ROUTES.brandList.path,
];

/** What the route tables say of a page whose screen comes later; nothing of other paths. */
export function findComingPage(path: string): { title?: string } | undefined {
  if (NEVER_COMING.includes(path)) return undefined;
  const isUntitled = NEWS.test(path) || UNTITLED_PATHS.some((untitled) => untitled === path);
  return TITLED_PAGES.find((page) => page.path === path) ?? (isUntitled ? {} : undefined);
}
