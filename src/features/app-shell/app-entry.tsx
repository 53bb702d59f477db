import { Redirect } from 'expo-router';
import { getRoleHomeRoute, getRoleLoginRoute } from '@/core/navigation/routes';
import { getCurrentRole, isRoleLoggedIn } from '@/core/storage';

/** Sends a start to the current role's home, or to its login. */
export function AppEntry() {
  const role = getCurrentRole();
  return (
    <Redirect href={isRoleLoggedIn(role) ? getRoleHomeRoute(role) : getRoleLoginRoute(role)} />
  );
}
