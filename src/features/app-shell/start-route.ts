import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';

/** The current role's home, or its login. */
export function getStartRoute(): string {
  const role = getCurrentRole();
  return isRoleLoggedIn(role) ? getRoleHomeRoute(role) : getRoleLoginRoute(role);
}
