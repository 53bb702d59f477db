import { useEffect } from 'react';
import { getCurrentRole, isPrivacyConsented, isRoleLoggedIn } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { refreshAccessTokenIfNeeded } from '@/session';

const TICK_MS = 60_000;

/** Renews the current role's access token before it expires. */
export function TokenRefresher() {
  useEffect(() => {
    tick();
    const interval = setInterval(tick, TICK_MS);
    const stopListening = onForeground(tick);
    return () => {
      clearInterval(interval);
      stopListening();
    };
  }, []);

  return null;
}

function tick() {
  if (!isPrivacyConsented() || !isRoleLoggedIn(getCurrentRole())) return;
  // A failure has already ended the session.
  refreshAccessTokenIfNeeded().catch(() => {});
}
