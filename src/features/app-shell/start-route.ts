import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';
import { loadArea } from './lazy-screens/load-area';

/** The current role's home, or its login. */
export function getStartRoute(): string {
  const role = getCurrentRole();
  return isRoleLoggedIn(role) ? getRoleHomeRoute(role) : getRoleLoginRoute(role);
}

/** What the start shows to whoever is logged in. The login needs nothing more. */
export function loadHome(): Promise<unknown> | undefined {
  return isRoleLoggedIn(getCurrentRole()) ? loadArea('home') : undefined;
}
