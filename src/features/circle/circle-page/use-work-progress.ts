import { useCallback, useEffect } from 'react';
import type { AppRole } from '@/core/storage';
import { fetchWorkProgress } from '@/services/api/activity';
import { userModel } from '@/session';

/** Lets the server bring the person's campaigns up to date. Nothing shows them here, nor a failure. */
export function useWorkProgress(role: AppRole) {
  const ask = useCallback(async () => {
    const userId = userModel.userId || undefined;
    await fetchWorkProgress({ userId, userType: role }).catch(() => {});
  }, [role]);

  useEffect(() => {
    ask();
  }, [ask]);
  return ask;
}
