import { useEffect } from 'react';
import { getCurrentRole, isPrivacyConsented, isRoleLoggedIn } from '@/core/storage';
import { onForeground } from '@/platform/foreground';
import { refreshAccessTokenIfNeeded } from '@/session';

const TICK_MS = 60_000;

/** Renews the current role's access token before it expires. */
export function TokenRefresher() {
  useEffect(() => {
    renewToken();
    const interval = setInterval(renewToken, TICK_MS);
    const stopListening = onForeground(renewToken);
    return () => {
      clearInterval(interval);
      stopListening();
    };
  }, []);

  return null;
}

export function renewToken() {
  if (!isPrivacyConsented() || !isRoleLoggedIn(getCurrentRole())) return;
  // A refusal has already ended the session, and after a lost network the next tick tries again.
  refreshAccessTokenIfNeeded().catch(() => {});
}
