import { router, usePathname } from 'expo-router';
import { type ReactNode, useEffect, useRef } from 'react';
import { setUnauthorizedHandler } from '@/core/http';
import { isLoginPath } from '@/core/navigation/paths';
import { getRoleLoginRoute } from '@/core/navigation/routes';
import type { AppRole } from '@/core/storage';
import { clearRoleSession, unbindPushOf } from '@/session';

const QUIET_MS = 2000;

/** Installs the one place where an expired login ends, however many calls report it. */
export function HttpProvider({ children }: { children: ReactNode }) {
  const path = usePathname();
  const shownPath = useRef(path);
  useEffect(() => {
    shownPath.current = path;
  }, [path]);

  useEffect(() => {
    // Each role for itself: who turns to the other one at once may find that login expired too.
    const ending = new Set<AppRole>();

    async function endSession(role: AppRole) {
      if (ending.has(role)) return;
      ending.add(role);
      try {
        unbindPushOf(role);
        clearRoleSession(role);
        // Somebody who is logging in just then keeps the form.
        if (!isLoginPath(shownPath.current)) router.replace(getRoleLoginRoute(role));
      } finally {
        setTimeout(() => ending.delete(role), QUIET_MS);
      }
    }

    setUnauthorizedHandler(endSession);
    return () => setUnauthorizedHandler(null);
  }, []);

  return children;
}
