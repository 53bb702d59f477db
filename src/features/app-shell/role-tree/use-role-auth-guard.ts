import { usePathname } from 'expo-router';
import { commonRoutes, getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { APP_ROLES, type AppRole, isRoleLoggedIn } from '@/core/storage';
import { useRole } from '@/features/web-links/role-context';

type GuardResult = { status: 'ready' } | { status: 'redirect'; href: string };

/** Whether the screens of a role may show. Asked again at every change of the path. */
export function useRoleAuthGuard(role?: AppRole): GuardResult {
  const contextRole = useRole();
  const path = normalizePath(usePathname());
  const ownRole = role ?? contextRole;
  const loginPath = normalizePath(getRoleLoginRoute(ownRole));

  // A tree that still lies below the login must not replace it.
  if (path === loginPath || path === normalizePath(commonRoutes.loginSms)) {
    return { status: 'ready' };
  }
  if (isUnderOtherRole(path, ownRole) || isRoleLoggedIn(ownRole)) return { status: 'ready' };
  return { status: 'redirect', href: loginPath };
}

/** A tree that lies below the other role's screens must not throw that role out. */
function isUnderOtherRole(path: string, role: AppRole): boolean {
  return APP_ROLES.filter((other) => other !== role)
    .map(getRoleHomeRoute)
    .some((home) => path === home || path.startsWith(`${home}/`));
}

function normalizePath(path: string): string {
  const text = path.startsWith('/') ? path : `/${path}`;
  return text.length > 1 && text.endsWith('/') ? text.slice(0, -1) : text;
}
