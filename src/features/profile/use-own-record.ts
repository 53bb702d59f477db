import { useCallback, useReducer, useState } from 'react';
import { getCurrentRole } from '@/core/storage';
import { createUserInfoModel, refreshUserInfo } from '@/session';

/** The person under whose login the screen was opened, as stored, and how to ask the server anew. */
export function useOwnRecord() {
  const [role] = useState(getCurrentRole);
  const [person] = useState(() => createUserInfoModel(role));
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  /** Fails as its call does; what is stored then stays. */
  const refresh = useCallback(async () => {
    await refreshUserInfo();
    redraw();
  }, []);

  return { role, person, refresh, redraw };
}
