import { usePathname } from 'expo-router';
import { isLoginPath, normalizePath } from '@/core/navigation/paths';
import { useRole } from '@/core/navigation/role-context';
import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { APP_ROLES, type AppRole, isRoleLoggedIn } from '@/core/storage';

type GuardResult = { status: 'ready' } | { status: 'redirect'; href: string };

/** Whether the screens of a role may show. Asked again at every change of the path. */
export function useRoleAuthGuard(role?: AppRole): GuardResult {
  const contextRole = useRole();
  const path = usePathname();
  const ownRole = role ?? contextRole;

  // A tree that still lies below the login must not replace it.
  if (isLoginPath(path) || isUnderOtherRole(path, ownRole) || isRoleLoggedIn(ownRole)) {
    return { status: 'ready' };
  }
  return { status: 'redirect', href: getRoleLoginRoute(ownRole) };
}

/** A tree that lies below the other role's screens must not throw that role out. */
function isUnderOtherRole(path: string, role: AppRole): boolean {
  const shown = normalizePath(path);
  return APP_ROLES.filter((other) => other !== role)
    .map(getRoleHomeRoute)
    .some((home) => shown === home || shown.startsWith(`${home}/`));
}
