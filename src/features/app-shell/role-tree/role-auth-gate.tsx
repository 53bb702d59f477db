import { router, useIsFocused } from 'expo-router';
import { type ReactNode, useEffect } from 'react';
import { useRole } from '@/core/navigation/role-context';
import { isRoleLoggedIn } from '@/core/storage';
import { useRoleAuthGuard } from './use-role-auth-guard';

/** Draws a role's screens while that role is logged in, and else leads to its login. */
export function RoleAuthGate({ children }: { children: ReactNode }) {
  const role = useRole();
  const guard = useRoleAuthGuard(role);
  // Asks again as soon as the tree comes back to the front: the path changes only after that.
  useIsFocused();
  const href = guard.status === 'redirect' ? guard.href : null;

  // The router's own redirect waits until its screen is in front; this tree may lie below others.
  useEffect(() => {
    if (href) router.replace(href);
  }, [href]);

  // Also below the login: the next person must not find the screens of the last one.
  return isRoleLoggedIn(role) ? children : null;
}
